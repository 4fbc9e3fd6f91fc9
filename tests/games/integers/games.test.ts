import { playsAll } from '../../play/playsAll';

playsAll('integers');
