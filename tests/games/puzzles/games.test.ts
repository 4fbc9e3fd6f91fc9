import { playsAll } from '../playsAll';

playsAll('puzzles');
