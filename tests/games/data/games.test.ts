import { playsAll } from '../../play/playsAll';

playsAll('data');
