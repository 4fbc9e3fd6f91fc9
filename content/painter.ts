// Runs in a thread, and draws sheets of pictures.
import { draw } from './sheets';
import { answer } from './threads';

answer(draw);
