import { playsAll } from '../playsAll';

playsAll('equations');
