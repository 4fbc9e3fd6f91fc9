import { playsAll } from '../../play/playsAll';

playsAll('area');
