import { playsAll } from '../playsAll';

playsAll('frog');
