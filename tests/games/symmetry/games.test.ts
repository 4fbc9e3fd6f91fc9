import { playsAll } from '../../play/playsAll';

playsAll('symmetry');
