import { playsAll } from '../../play/playsAll';

playsAll('lines');
