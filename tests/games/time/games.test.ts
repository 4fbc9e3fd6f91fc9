import { playsAll } from '../../play/playsAll';

playsAll('time');
