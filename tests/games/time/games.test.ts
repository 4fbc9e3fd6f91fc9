import { playsAll } from '../playsAll';

playsAll('time');
