import { playsAll } from '../playsAll';

playsAll('lines');
