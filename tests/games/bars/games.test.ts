import { playsAll } from '../playsAll';

playsAll('bars');
