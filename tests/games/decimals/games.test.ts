import { playsAll } from '../../play/playsAll';

playsAll('decimals');
