// The words of the account screens in the nine languages: the language's own name, a greeting, and the words on the buttons.
import type { Language } from '../app/session';

export const OWN_WORDS: Record<Language, { name: string; hello: string; start: string; again: string }> = {
  English: { name: 'English', hello: 'Hello!', start: 'Start', again: 'Again' },
  Hindi: { name: 'हिन्दी', hello: 'नमस्ते!', start: 'शुरू', again: 'फिर से' },
  Kannada: { name: 'ಕನ್ನಡ', hello: 'ನಮಸ್ಕಾರ!', start: 'ಶುರು', again: 'ಮತ್ತೆ' },
  Gujarati: { name: 'ગુજરાતી', hello: 'નમસ્તે!', start: 'શરૂ', again: 'ફરીથી' },
  Marathi: { name: 'मराठी', hello: 'नमस्कार!', start: 'सुरू', again: 'पुन्हा' },
  Odiya: { name: 'ଓଡ଼ିଆ', hello: 'ନମସ୍କାର!', start: 'ଆରମ୍ଭ', again: 'ପୁଣି ଥରେ' },
  Tamil: { name: 'தமிழ்', hello: 'வணக்கம்!', start: 'தொடங்கு', again: 'மீண்டும்' },
  Telugu: { name: 'తెలుగు', hello: 'నమస్కారం!', start: 'మొదలు', again: 'మళ్ళీ' },
  Urdu: { name: 'اردو', hello: 'سلام', start: 'شروع', again: 'پھر سے' },
};

export const EVERY_WORD = Object.values(OWN_WORDS).flatMap(Object.values).join('');
