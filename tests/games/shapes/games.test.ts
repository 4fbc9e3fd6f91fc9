import { playsAll } from '../playsAll';

playsAll('shapes');
