import { playsAll } from '../playsAll';

playsAll('lockers');
