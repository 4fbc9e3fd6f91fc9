import { playsAll } from '../../play/playsAll';

playsAll('algebra');
