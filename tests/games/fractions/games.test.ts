import { playsAll } from '../../play/playsAll';

playsAll('fractions');
