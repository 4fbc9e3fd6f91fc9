import { playsAll } from '../../play/playsAll';

playsAll('counting');
