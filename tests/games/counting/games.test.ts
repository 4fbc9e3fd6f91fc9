import { playsAll } from '../playsAll';

playsAll('counting');
