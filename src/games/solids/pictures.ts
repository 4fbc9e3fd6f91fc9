// The drawings of the games on solids, their nets and views.
import { pictures as drawn } from '../../../content/kit';

export const pictures = drawn({});
