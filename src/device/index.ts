// The device that the app runs on. Tests replace it by one that they control.
import { browserDevice } from './browser';
import type { Device } from './device';

export let device: Device = browserDevice();

export function useDevice(other: Device) {
  device = other;
}
