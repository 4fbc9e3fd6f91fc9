import { playsAll } from '../../play/playsAll';

playsAll('tangram');
