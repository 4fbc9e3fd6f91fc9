import { playsAll } from '../playsAll';

playsAll('rabbits');
