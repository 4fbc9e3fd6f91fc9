import { playsAll } from '../../play/playsAll';

playsAll('expressions');
