import { playsAll } from '../../play/playsAll';

playsAll('ways');
