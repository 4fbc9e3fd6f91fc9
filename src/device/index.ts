// The device that the app runs on. Tests put a steered one in its place.
import { browserDevice } from './browser';
import type { Device } from './device';

export let device: Device = browserDevice();

export function useDevice(other: Device) {
  device = other;
}
