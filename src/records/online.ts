// When records are sent: as soon as a menu opens, and whenever the phone comes online.
import { isConnectionUsable } from '../app/backend';
import { device } from '../device';
import type { Stop } from '../device/device';

/** Sends what waits in an outbox now and at every return of the connection, until it is stopped. */
export function keepSending(outbox: { send(): void }): Stop {
  const send = () => {
    const { type } = device.network;
    if (!isConnectionUsable(type)) return;
    console.log(`sync telemetry${type}`);
    outbox.send();
  };
  send();
  return device.network.onOnline(send);
}
