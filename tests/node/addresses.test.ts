import { expect, test } from 'vitest';
import { checkAddresses, checkFile, doubtsAbout } from '../../content/addresses';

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

test('a file whose first line would be lost stops the build', () => {
  const line = 'VITE_BACKEND=https://example.org';
  checkFile(Buffer.from(line));
  checkFile(Buffer.from(''));
  expect(() => checkFile(Buffer.from(`\uFEFF${line}`))).toThrow('byte order mark');
  expect(() => checkFile(Buffer.from(`\uFEFF${line}`, 'utf16le'))).toThrow('byte order mark');
});

test('a misspelt setting and an address without https are told', () => {
  const sound = { MODE: 'production', VITE_BACKEND: 'https://example.org', VITE_PACKAGE_ZQ: 'org.example' };
  expect(doubtsAbout(sound)).toEqual([]);
  const [name, address, ...others] = doubtsAbout({
    VITE_BAKEND: 'https://example.org',
    VITE_PACKS: 'http://example.org',
  });
  expect(name).toMatch(/^VITE_BAKEND is not used. .*VITE_BACKEND/);
  expect(address).toMatch(/^VITE_PACKS begins with http:/);
  expect(others).toEqual([]);
});
