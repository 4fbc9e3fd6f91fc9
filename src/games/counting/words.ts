// What the counting games say.
import { prompt, range } from '../../../content/words';

export const words = {
  mangoes: prompt(
    {
      English: 'Put {asked} {asked:mango|mangoes} in the basket.',
      Hindi: 'टोकरी में {asked} आम डालो।',
      Kannada: 'ಬುಟ್ಟಿಯಲ್ಲಿ {asked} {asked:ಮಾವಿನ ಹಣ್ಣು|ಮಾವಿನ ಹಣ್ಣುಗಳನ್ನು} ಹಾಕಿ.',
      Gujarati: 'ટોપલીમાં {asked} કેરી મૂકો.',
      Marathi: 'टोपलीत {asked} {asked:आंबा|आंबे} ठेव.',
      Odiya: 'ଟୋକେଇରେ {asked}ଟି ଆମ୍ବ ରଖ.',
      Tamil: 'கூடையில் {asked} {asked:மாம்பழம்|மாம்பழங்கள்} போடு.',
      Telugu: 'బుట్టలో {asked} {asked:మామిడి పండు|మామిడి పండ్లు} వేయి.',
      Urdu: 'ٹوکری میں {asked} آم ڈالو۔',
    },
    { asked: range(1, 9) },
  ),

  mangoesAsShown: prompt({
    English: 'Put as many mangoes in the basket as the card says.',
    Hindi: 'कार्ड पर जितना लिखा है, टोकरी में उतने आम डालो।',
    Kannada: 'ಕಾರ್ಡಿನಲ್ಲಿ ಇರುವಷ್ಟು ಮಾವಿನ ಹಣ್ಣುಗಳನ್ನು ಬುಟ್ಟಿಯಲ್ಲಿ ಹಾಕು.',
    Gujarati: 'કાર્ડ પર જેટલું લખ્યું છે, ટોપલીમાં તેટલી કેરી મૂકો.',
    Marathi: 'कार्डावर जेवढे लिहिले आहे, तेवढे आंबे टोपलीत ठेव.',
    Odiya: 'କାର୍ଡରେ ଯେତେ ଲେଖା ଅଛି, ଟୋକେଇରେ ସେତିକି ଆମ୍ବ ରଖ।',
    Tamil: 'அட்டையில் உள்ள எண்ணிக்கையில் மாம்பழங்களைக் கூடையில் போடு.',
    Telugu: 'కార్డు మీద ఎంత ఉందో అన్ని మామిడి పండ్లు బుట్టలో వేయి.',
    Urdu: 'کارڈ پر جتنا لکھا ہے، ٹوکری میں اتنے آم ڈالو۔',
  }),
};
