import { playsAll } from '../../play/playsAll';

playsAll('written');
