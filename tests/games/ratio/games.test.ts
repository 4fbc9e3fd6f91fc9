import { playsAll } from '../playsAll';

playsAll('ratio');
