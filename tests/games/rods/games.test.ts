import { playsAll } from '../../play/playsAll';

playsAll('rods');
