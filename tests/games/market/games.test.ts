import { playsAll } from '../../play/playsAll';

playsAll('market');
