import { playsAll } from '../playsAll';

playsAll('angles');
