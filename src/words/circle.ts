// The parts of a circle.
import type { Names } from './names';

// biome-ignore format: a table is read by its columns
export const circleParts = {
  centre: ['centre', 'केंद्र', 'ಕೇಂದ್ರ', 'કેન્દ્ર', 'केंद्र', 'କେନ୍ଦ୍ର', 'மையம்', 'కేంద్రం', 'مرکز'],
  radius: ['radius', 'त्रिज्या', 'ತ್ರಿಜ್ಯ', 'ત્રિજ્યા', 'त्रिज्या', 'ବ୍ୟାସାର୍ଦ୍ଧ', 'ஆரம்', 'వ్యాసార్ధం', 'نِصف قُطر'],
  diameter: ['diameter', 'व्यास', 'ವ್ಯಾಸ', 'વ્યાસ', 'व्यास', 'ବ୍ୟାସ', 'விட்டம்', 'వ్యాసం', 'قُطر'],
  chord: ['chord', 'जीवा', 'ಜ್ಯಾ', 'જીવા', 'जीवा', 'ଜ୍ୟା', 'நாண்', 'జ్యా', 'وتر'],
} satisfies Names;
