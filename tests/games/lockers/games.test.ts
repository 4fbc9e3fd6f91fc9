import { playsAll } from '../../play/playsAll';

playsAll('lockers');
