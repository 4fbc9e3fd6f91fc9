import { playsAll } from '../playsAll';

playsAll('fractions');
