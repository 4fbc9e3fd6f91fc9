import { playsAll } from '../../play/playsAll';

playsAll('bars');
