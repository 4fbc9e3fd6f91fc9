// The kinds of numbers, as they are written in their circles and said.
import type { Names } from '../../words/names';

// biome-ignore format: a table is read by its columns
export const kindNames = {
  natural: ['natural numbers', 'प्राकृत संख्याएँ', 'ಸ್ವಾಭಾವಿಕ ಸಂಖ್ಯೆಗಳು', 'પ્રાકૃતિક સંખ્યા', 'नैसर्गिक संख्या', 'ସ୍ୱାଭାବିକ ସଂଖ୍ୟା', 'இயல் எண்கள்', 'సహజ సంఖ్యలు', 'طبعی اعداد'],
  whole: ['whole numbers', 'पूर्ण संख्याएँ', 'ಪೂರ್ಣ ಸಂಖ್ಯೆಗಳು', 'પૂર્ણ સંખ્યા', 'पूर्ण संख्या', 'ସମ୍ପ୍ରସାରିତ ସ୍ୱାଭାବିକ ସଂଖ୍ୟା', 'முழு எண்கள்', 'పూర్ణాంకాలు', 'مکمل اعداد'],
  integer: ['integers', 'पूर्णांक', 'ಪೂರ್ಣಾಂಕಗಳು', 'પૂર્ણાંક', 'पूर्णांक संख्या', 'ପୂର୍ଣ୍ଣ ସଂଖ୍ୟା', 'முழுக்கள்', 'పూర్ణసంఖ్యలు', 'صحیح اعداد'],
  rational: ['rational numbers', 'परिमेय संख्याएँ', 'ಭಾಗಲಬ್ಧ ಸಂಖ್ಯೆಗಳು', 'સંમેય સંખ્યા', 'परिमेय संख्या', 'ପରିମେୟ ସଂଖ୍ୟା', 'விகிதமுறு எண்கள்', 'అకరణీయ సంఖ్యలు', 'ناطق اعداد'],
} satisfies Names;
