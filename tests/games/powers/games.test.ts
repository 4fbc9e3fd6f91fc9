import { playsAll } from '../../play/playsAll';

playsAll('powers');
