import { playsAll } from '../playsAll';

playsAll('area');
