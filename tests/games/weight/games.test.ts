import { playsAll } from '../playsAll';

playsAll('weight');
