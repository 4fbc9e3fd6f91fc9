// Countries without summer time, so that their clocks always differ by the same hours.
import type { Names } from './names';

// biome-ignore format: a table is read by its columns
export const countries = {
  india: ['India', 'भारत', 'ಭಾರತ', 'ભારત', 'भारत', 'ଭାରତ', 'இந்தியா', 'భారత్', 'بھارت'],
  japan: ['Japan', 'जापान', 'ಜಪಾನ್', 'જાપાન', 'जपान', 'ଜାପାନ', 'ஜப்பான்', 'జపాన్', 'جاپان'],
  thailand: ['Thailand', 'थाईलैंड', 'ಥೈಲ್ಯಾಂಡ್', 'થાઇલેન્ડ', 'थायलंड', 'ଥାଇଲାଣ୍ଡ', 'தாய்லாந்து', 'థాయిలాండ్', 'تھائی لینڈ'],
  bangladesh: ['Bangladesh', 'बांग्लादेश', 'ಬಾಂಗ್ಲಾದೇಶ', 'બાંગ્લાદેશ', 'बांगलादेश', 'ବାଂଲାଦେଶ', 'வங்கதேசம்', 'బంగ్లాదేశ్', 'بنگلہ دیش'],
  nepal: ['Nepal', 'नेपाल', 'ನೇಪಾಳ', 'નેપાળ', 'नेपाळ', 'ନେପାଳ', 'நேபாளம்', 'నేపాల్', 'نیپال'],
  mauritius: ['Mauritius', 'मॉरीशस', 'ಮಾರಿಷಸ್', 'મોરેશિયસ', 'मॉरिशस', 'ମରିସସ୍', 'மொரீசியஸ்', 'మారిషస్', 'ماریشس'],
  nigeria: ['Nigeria', 'नाइजीरिया', 'ನೈಜೀರಿಯಾ', 'નાઇજીરિયા', 'नायजेरिया', 'ନାଇଜେରିଆ', 'நைஜீரியா', 'నైజీరియా', 'نائجیریا'],
} satisfies Names;
