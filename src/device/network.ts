// The network, as far as the browser knows it.
import type { Network } from './device';

/** Returns the kind of connection. Browsers on desktops only know whether there is one. */
const kind = () => (navigator as Navigator & { connection?: { type?: string } }).connection?.type;

export const browserNetwork = (): Network => ({
  get type() {
    if (!navigator.onLine) return 'none';
    const known = kind();
    return !known || known === 'unknown' ? 'online' : known;
  },
  onOnline(listener) {
    window.addEventListener('online', listener);
    return () => window.removeEventListener('online', listener);
  },
  fetch: (address, request) => fetch(address, request),
});
