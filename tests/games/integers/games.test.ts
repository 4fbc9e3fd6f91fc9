import { playsAll } from '../playsAll';

playsAll('integers');
