import { playsAll } from '../playsAll';

playsAll('ways');
