import { playsAll } from '../../play/playsAll';

playsAll('weight');
