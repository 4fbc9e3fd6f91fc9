import { playsAll } from '../playsAll';

playsAll('written');
