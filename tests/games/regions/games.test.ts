import { playsAll } from '../playsAll';

playsAll('regions');
