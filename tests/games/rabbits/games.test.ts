import { playsAll } from '../../play/playsAll';

playsAll('rabbits');
