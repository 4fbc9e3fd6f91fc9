import { playsAll } from '../../play/playsAll';

playsAll('patterns');
