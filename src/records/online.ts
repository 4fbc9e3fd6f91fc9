// When telemetry is sent: as soon as a menu opens, and whenever the phone comes online.
import { isConnectionUsable } from '../app/backend';
import { device } from '../device';
import type { Stop } from '../device/device';

/** Sends what waits in a store now and at every return of the connection, until it is stopped. */
export function keepSending(store: { syncTelemetryData(): void }): Stop {
  const send = () => {
    const { type } = device.network;
    if (!isConnectionUsable(type)) return;
    console.log(`sync telemetry${type}`);
    store.syncTelemetryData();
  };
  send();
  return device.network.onOnline(send);
}
