// The drawings of the games on areas within areas, surfaces and volumes.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
