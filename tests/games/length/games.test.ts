import { playsAll } from '../../play/playsAll';

playsAll('length');
