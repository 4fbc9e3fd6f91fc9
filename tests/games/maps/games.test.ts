import { playsAll } from '../playsAll';

playsAll('maps');
