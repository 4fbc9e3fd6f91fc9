import { playsAll } from '../playsAll';

playsAll('decimals');
