import { playsAll } from '../playsAll';

playsAll('capacity');
