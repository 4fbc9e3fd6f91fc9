// The drawings of the games on the frog on the snake.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
