// The letters in which each language is written.
import type { Language } from './session';

export const SCRIPTS: Record<Language, RegExp> = {
  English: /\p{Script=Latin}/u,
  Hindi: /\p{Script=Devanagari}/u,
  Kannada: /\p{Script=Kannada}/u,
  Gujarati: /\p{Script=Gujarati}/u,
  Marathi: /\p{Script=Devanagari}/u,
  Odiya: /\p{Script=Oriya}/u,
  Tamil: /\p{Script=Tamil}/u,
  Telugu: /\p{Script=Telugu}/u,
  Urdu: /\p{Script=Arabic}/u,
};
