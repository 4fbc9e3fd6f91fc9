import { playsAll } from '../playsAll';

playsAll('algebra');
