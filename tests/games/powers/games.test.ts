import { playsAll } from '../playsAll';

playsAll('powers');
