// The drawings of the games on the market, its money and proportions.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
