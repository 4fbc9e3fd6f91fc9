import { playsAll } from '../../play/playsAll';

playsAll('coins');
