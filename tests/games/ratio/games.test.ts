import { playsAll } from '../../play/playsAll';

playsAll('ratio');
