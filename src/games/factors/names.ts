// The names of kinds of numbers, as they are written on the task card.
import { type Names, translated } from '../../words/names';

// biome-ignore format: a table is read by its columns
const names = {
  prime: ['prime', 'अभाज्य', 'ಅವಿಭಾಜ್ಯ', 'અવિભાજ્ય', 'मूळ संख्या', 'ମୌଳିକ', 'பகா எண்', 'ప్రధాన సంఖ్య', 'مُفرَد'],
  composite: ['composite', 'भाज्य', 'ಸಂಯುಕ್ತ', 'વિભાજ્ય', 'संयुक्त संख्या', 'ଯୌଗିକ', 'பகு எண்', 'సంయుక్త సంఖ్య', 'مرکب'],
  odd: ['odd', 'विषम', 'ಬೆಸ', 'એકી', 'विषम', 'ଅଯୁଗ୍ମ', 'ஒற்றை எண்', 'బేసి', 'طاق'],
  even: ['even', 'सम', 'ಸಮ', 'બેકી', 'सम', 'ଯୁଗ୍ମ', 'இரட்டை எண்', 'సరి', 'جُفت'],
} satisfies Names;

export const nameOf = (name: keyof typeof names) => translated(names[name]);
