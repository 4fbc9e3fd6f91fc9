import { playsAll } from '../playsAll';

playsAll('market');
