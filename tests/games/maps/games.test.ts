import { playsAll } from '../../play/playsAll';

playsAll('maps');
