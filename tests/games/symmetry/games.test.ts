import { playsAll } from '../playsAll';

playsAll('symmetry');
