import { playsAll } from '../playsAll';

playsAll('groups');
