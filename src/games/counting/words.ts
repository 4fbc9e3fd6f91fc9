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
};
