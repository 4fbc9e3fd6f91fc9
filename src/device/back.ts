// The back button: the phone's own, which a web view reports as a step back in its history, or Escape on a keyboard.
import type { Stop } from './device';

const listeners: (() => void)[] = [];

/** Whether the history has an extra step, so that the back button is heard here and doesn't leave the page. */
let ahead = false;

/** Listens to the back button. Only the listener added last is called. */
export function backButton(listener: () => void): Stop {
  stepAhead();
  listeners.push(listener);
  return () => {
    const place = listeners.indexOf(listener);
    if (place >= 0) listeners.splice(place, 1);
  };
}

function stepAhead() {
  if (!ahead) history.pushState(null, '');
  ahead = true;
}

window.addEventListener('popstate', () => {
  ahead = false;
  if (listeners.length === 0) return;
  stepAhead();
  listeners.at(-1)!();
});
window.addEventListener('keydown', ({ key, repeat }) => {
  if (key === 'Escape' && !repeat) listeners.at(-1)?.();
});
