import { playsAll } from '../playsAll';

playsAll('data');
