import { playsAll } from '../playsAll';

playsAll('expressions');
