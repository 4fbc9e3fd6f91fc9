import { playsAll } from '../playsAll';

playsAll('length');
