import { playsAll } from '../../play/playsAll';

playsAll('regions');
