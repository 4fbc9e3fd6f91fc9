import { playsAll } from '../playsAll';

playsAll('tangram');
