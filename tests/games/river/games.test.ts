import { playsAll } from '../../play/playsAll';

playsAll('river');
