import { playsAll } from '../playsAll';

playsAll('comparing');
