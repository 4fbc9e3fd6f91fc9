// When records are sent: as soon as the first menu opens, and when the phone comes online.
import { isConnectionUsable } from '../app/backend';
import { device } from '../device';
import type { Stop } from '../device/device';

/** Sends what waits in an outbox now and at every return of the connection, until it is stopped. */
export const keepSending = (outbox: { send(): void }): Stop => logConnection(() => outbox.send());

/**
 * Writes the kind of connection into the log, now and at every return of it, until it is stopped. Whoever reads the log sees by
 * these lines on which screens a child had a connection.
 */
export function logConnection(connected: () => void = () => {}): Stop {
  const log = () => {
    const { type } = device.network;
    if (!isConnectionUsable(type)) return;
    console.log(`sync telemetry${type}`);
    connected();
  };
  log();
  return device.network.onOnline(log);
}
