// Toasts, questions and the spinner: plain page elements above the canvas.
import { backButton } from './back';
import type { Dialogs } from './device';
import './dialogs.css';

export const browserDialogs = (): Dialogs => ({
  toast(text, milliseconds) {
    document.querySelector('.toast')?.remove();
    const toast = show('output', 'toast', text);
    setTimeout(() => toast.remove(), milliseconds);
  },
  alert: async text => void (await ask(text, { OK: true })),
  confirm: text => ask(text, { Cancel: false, OK: true }),
  spinner(text) {
    document.querySelector('.spinner')?.remove();
    if (text !== null) show('dialog', 'spinner', text).showModal();
  },
});

function show<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, look: string, text: string) {
  const element = document.createElement(tag);
  element.className = look;
  element.textContent = text;
  // The game listens to the whole page. Without this, a touch here would also reach the screen behind it.
  for (const touch of ['mousedown', 'touchstart'])
    element.addEventListener(touch, event => event.stopPropagation(), { passive: true });
  document.body.append(element);
  return element;
}

/** Asks a question, and returns the answer of the button that is pressed. The back button answers false. */
function ask(text: string, answers: Record<string, boolean>) {
  return new Promise<boolean>(answered => {
    const dialog = show('dialog', 'question', text);
    const close = (answer: boolean) => {
      stopBack();
      dialog.remove();
      answered(answer);
    };
    const stopBack = backButton(() => close(false));
    dialog.addEventListener('cancel', () => close(false));
    const buttons = Object.entries(answers).map(([name, answer]) => {
      const button = document.createElement('button');
      button.textContent = name;
      button.addEventListener('click', () => close(answer));
      return button;
    });
    const row = document.createElement('div');
    row.append(...buttons);
    dialog.append(row);
    dialog.showModal();
    buttons.at(-1)!.focus();
  });
}
