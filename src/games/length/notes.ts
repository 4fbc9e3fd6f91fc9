// The note on how metres and centimetres belong together. It is both written and said.
import type { Names } from '../../words/names';

// biome-ignore format: a table is read by its columns
export const notes = {
  metre: ['1 metre is 100 centimetres.', '1 मीटर में 100 सेंटीमीटर होते हैं।', '1 ಮೀಟರ್ ಎಂದರೆ 100 ಸೆಂಟಿಮೀಟರ್.', '1 મીટર એટલે 100 સેન્ટિમીટર.', '1 मीटर म्हणजे 100 सेंटिमीटर.', '1 ମିଟର୍ ମାନେ 100 ସେଣ୍ଟିମିଟର୍।', 'ஒரு மீட்டர் என்பது 100 சென்டிமீட்டர்.', 'ఒక మీటరు అంటే 100 సెంటీమీటర్లు.', '1 مِیٹر میں 100 سینٹی مِیٹر ہوتے ہیں۔'],
} satisfies Names;
