import { playsAll } from '../../play/playsAll';

playsAll('solids');
