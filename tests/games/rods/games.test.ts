import { playsAll } from '../playsAll';

playsAll('rods');
