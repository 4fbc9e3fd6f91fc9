// What the speaker misreads, spelled for the ear. The written text stays as it is.
import type { Language } from '../src/app/session';

type Rule = [RegExp, string];

/** Numbers below a hundred by their words, also at the end of a larger number. */
const numbers = (words: Record<number, string>) =>
  Object.entries(words).flatMap(([number, word]): Rule[] => [
    [RegExp(`(?<=\\d)${number}(?!\\d)`, 'g'), `00 ${number}`],
    [RegExp(`(?<!\\d)${number}(?!\\d)`, 'g'), word],
  ]);

/** Urdu words with the vowel marks that writers leave out, all or some. */
const marked = (words: string) =>
  words.split(/\s+/).map((word): Rule => {
    const letters = word.replace(/\p{M}/gu, '').split('').join('\\p{M}*');
    return [RegExp(`(?<![\\p{L}\\p{M}])${letters}(?![\\p{L}\\p{M}])`, 'gu'), word];
  });

const RULES: Partial<Record<Language, Rule[]>> = {
  Hindi: [
    [/ाएँ/g, 'ाएं'],
    [/ाओं/g, 'ायों'],
    [/ईं/g, 'यीं'],
    [/(?<=[\p{L}\p{M}][क-ह]़?)कर(?![\p{L}\p{M}])/gu, '्कर'],
    [/गुणनखंड/g, 'गुणन खंड'],
    [/मतलब/g, 'मत्लब'],
    [/मगरमच्छ/g, 'मगर्मच्छ'],
    [/दशमलव/g, 'दशम्लव'],
    [/(?<=[नर])वरी/g, '्वरी'],
  ],
  Kannada: numbers({
    30: 'ಮೂವತ್ತು',
    31: 'ಮೂವತ್ತೊಂದು',
    32: 'ಮೂವತ್ತೆರಡು',
    33: 'ಮೂವತ್ತಮೂರು',
    34: 'ಮೂವತ್ತನಾಲ್ಕು',
    35: 'ಮೂವತ್ತೈದು',
    36: 'ಮೂವತ್ತಾರು',
    37: 'ಮೂವತ್ತೇಳು',
    38: 'ಮೂವತ್ತೆಂಟು',
    39: 'ಮೂವತ್ತೊಂಬತ್ತು',
  }),
  Gujarati: [
    ...numbers({ 18: 'અઢાર', 27: 'સત્તાવીસ', 28: 'અઠ્ઠાવીસ', 59: 'ઓગણસાઠ', 60: 'સાઠ' }),
    [/કંઈ/g, 'કૈં'],
    [/(?<=[મળધ])વાર/g, '્વાર'],
    // The silent vowel before the last syllable would be the loudest.
    [/(?<=[\p{L}ા-ૌં][ક-હ])(?=[ક-હ][ા-ૌ][ંઁ]?(?![\p{L}\p{M}]))/gu, '્'],
    // A nasal vowel before a consonant comes out short.
    [/ં(?=[કખગઘ])/g, 'ઙ્'],
    [/ં(?=[ચછજઝ])/g, 'ઞ્'],
    [/ં(?=[ટઠડઢ])/g, 'ણ્'],
    [/ં(?=[તથદધન])/g, 'ન્'],
    [/ં(?=[પફબભમ])/g, 'મ્'],
  ],
  Marathi: [
    [/(?<=[\p{L}ा-ौ][क-ह])(?=[क-ह]़?्या)/gu, '्'],
    [/सुरवंट/g, 'सुर्वंट'],
  ],
  Odiya: [
    ...numbers({ 16: 'ଷୋହଳ' }),
    [/ଡ଼(?=[ା-ୌ])/g, 'ଡ'],
    [/ଢ଼(?=[ା-ୌ])/g, 'ଢ'],
    [/୍ୟା/g, 'ିଆ'],
    [/୍ୟେ/g, 'ିଏ'],
    [/ୱ/g, 'ଵ'],
    [/ଁ(?=[ପଫବଭମ])/g, 'ମ୍'],
    [/(?<=[କ-ହ])ଁ(?=[କ-ହ])/g, ''],
    [/(?<![\p{L}\p{M}])କ୍ଷ/gu, 'ଖ'],
  ],
  Tamil: [
    [/(?<!\d)0/g, 'பூச்சியம்'],
    [/(?<!\d)1(?= மணி)/g, 'ஒரு'],
  ],
  Telugu: [
    [/(?<!\d)10{3}(?!\d)/g, 'వెయ్యి'],
    [/(?<!\d)1(?=\d{3}(?!\d))0*/g, 'వెయ్యి '],
    [/(?<!\d)100(?!\d)/g, 'వంద'],
    [/(?<!\d)1(?=\d{2}(?!\d))0*/g, 'నూట '],
    [/ం(?=[పఫబభమయరలవశషసహ]|$|[\s.,?!])/gu, 'మ్'],
  ],
  Urdu: [
    ...marked(
      `کَون کَیسا کَیسے کَیسی جَیسا جَیسے جَیسی اَیسا اَیسے اَیسی وَیسا وَیسے وَیسی سَو پَیسے بِیچ چَوتھائی چَوڑا چَوڑی چَوڑائی چَوکور
      پِیلا پِیلے پِیلی نِیلا نِیلے نِیلی بھُورا دِیجیے کِیجیے اُنْگلی گِنیے چُنیے کھِینچیے گھُومنے بَیٹھتا بَیٹھتی کھِلَونے پَودے چُوہے چُوزے
      جُفْت مُفرَد مُرَبّع قُطر کُرہ بَیضوی ہَرَم مُنفَرِجہ سَیکڑا اِکائیاں اِکائیوں سُتُون مِیٹر بالِشت سُوئی سُوئیوں مَنْگل
      سِکّے سِکّوں حِصّے حِصّوں سُنڈی بُلبُلا ٹَینک ہَینڈل مُڑی مِٹائیے صِرْف نِصْف صُبح کَیلِنڈر پِیر سَنیچر جُولائی نَومبر`,
    ),
    [/صفر/g, 'سِفَر'],
    [/حصہ/g, 'حِسّا'],
    [/ص/g, 'س'],
    [/ظ/g, 'ز'],
  ],
};

export const respelled = (language: Language, text: string) =>
  (RULES[language] ?? []).reduce((heard, [from, to]) => heard.replace(from, to), text.normalize('NFC'));
