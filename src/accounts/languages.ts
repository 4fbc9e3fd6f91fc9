// The nine languages as they write themselves: their name, a greeting, and the word on the start button.
import type { Language } from '../app/session';

export const OWN_WORDS: Record<Language, { name: string; hello: string; start: string }> = {
  English: { name: 'English', hello: 'Hello!', start: 'Start' },
  Hindi: { name: 'हिन्दी', hello: 'नमस्ते!', start: 'शुरू' },
  Kannada: { name: 'ಕನ್ನಡ', hello: 'ನಮಸ್ಕಾರ!', start: 'ಶುರು' },
  Gujarati: { name: 'ગુજરાતી', hello: 'નમસ્તે!', start: 'શરૂ' },
  Marathi: { name: 'मराठी', hello: 'नमस्कार!', start: 'सुरू' },
  Odiya: { name: 'ଓଡ଼ିଆ', hello: 'ନମସ୍କାର!', start: 'ଆରମ୍ଭ' },
  Tamil: { name: 'தமிழ்', hello: 'வணக்கம்!', start: 'தொடங்கு' },
  Telugu: { name: 'తెలుగు', hello: 'నమస్కారం!', start: 'మొదలు' },
  Urdu: { name: 'اردو', hello: 'سلام', start: 'شروع' },
};

export const EVERY_WORD = Object.values(OWN_WORDS).flatMap(Object.values).join('');
