// Waits for what comes by itself, also on a busy machine.
import { vi } from 'vitest';

export const soon = <T>(check: () => T | Promise<T>) => vi.waitFor(check, { timeout: 20_000, interval: 20 });
