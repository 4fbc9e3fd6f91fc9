import { playsAll } from '../../play/playsAll';

playsAll('angles');
