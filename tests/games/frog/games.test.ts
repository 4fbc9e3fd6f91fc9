import { playsAll } from '../../play/playsAll';

playsAll('frog');
