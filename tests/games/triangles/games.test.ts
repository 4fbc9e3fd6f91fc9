import { playsAll } from '../playsAll';

playsAll('triangles');
