import { playsAll } from '../../play/playsAll';

playsAll('shapes');
