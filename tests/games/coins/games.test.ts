import { playsAll } from '../playsAll';

playsAll('coins');
