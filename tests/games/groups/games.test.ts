import { playsAll } from '../../play/playsAll';

playsAll('groups');
