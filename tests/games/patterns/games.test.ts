import { playsAll } from '../playsAll';

playsAll('patterns');
