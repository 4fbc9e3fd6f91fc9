import { playsAll } from '../../play/playsAll';

playsAll('triangles');
