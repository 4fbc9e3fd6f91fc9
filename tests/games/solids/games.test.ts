import { playsAll } from '../playsAll';

playsAll('solids');
