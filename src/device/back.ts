// The back button: the phone's own, which a web view reports as a step back in its history, or Escape on a keyboard.
import type { Stop } from './device';

const listeners: (() => void)[] = [];

/** The listener added last answers alone. */
export function backButton(listener: () => void): Stop {
  if (listeners.length === 0) watch();
  listeners.push(listener);
  return () => {
    const place = listeners.indexOf(listener);
    if (place >= 0) listeners.splice(place, 1);
  };
}

let watching = false;

function watch() {
  if (watching) return;
  watching = true;
  // One step always lies ahead of the page's own, so that going back reports here and does not leave.
  history.pushState(null, '');
  window.addEventListener('popstate', () => {
    if (listeners.length === 0) return;
    history.pushState(null, '');
    listeners.at(-1)!();
  });
  window.addEventListener('keydown', ({ key, repeat }) => {
    if (key === 'Escape' && !repeat) listeners.at(-1)?.();
  });
}
