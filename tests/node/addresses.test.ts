import { expect, test } from 'vitest';
import { checkAddresses } from '../../content/addresses';

test.each([
  ['https://example.org', true],
  ['http://192.168.1.7:8080/', true],
  ['', true],
  ['example.org', false],
  ['localhost:8080', false],
  ['https:example.org', false],
  ['https://', false],
  ['https://our school.org', false],
])('a backend at "%s" can be reached: %s', (address, isRight) => {
  const check = () => checkAddresses({ VITE_BACKEND: address, VITE_STORE_PAGE: 'market://details?id=games' });
  if (isRight) check();
  else expect(check).toThrow('VITE_BACKEND');
});
