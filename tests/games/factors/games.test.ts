import { playsAll } from '../../play/playsAll';

playsAll('factors');
