import { playsAll } from '../../play/playsAll';

playsAll('puzzles');
