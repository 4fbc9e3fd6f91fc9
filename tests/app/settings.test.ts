import { expect, test, vi } from 'vitest';

test('an address is given with or without its last "/"', async () => {
  vi.stubEnv('VITE_BACKEND', 'https://school.test/');
  vi.stubEnv('VITE_PACKS', 'https://school.test/packs');
  vi.resetModules();
  const { settings } = await import('../../src/app/settings');
  expect([settings.backend, settings.packs]).toEqual(['https://school.test', 'https://school.test/packs/']);
  vi.unstubAllEnvs();
});
