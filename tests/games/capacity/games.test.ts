import { playsAll } from '../../play/playsAll';

playsAll('capacity');
