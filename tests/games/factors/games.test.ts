import { playsAll } from '../playsAll';

playsAll('factors');
