import { playsAll } from '../../play/playsAll';

playsAll('equations');
