import { playsAll } from '../../play/playsAll';

playsAll('comparing');
