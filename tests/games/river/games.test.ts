import { playsAll } from '../playsAll';

playsAll('river');
