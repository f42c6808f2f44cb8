import type { AlertButton } from 'react-native';

import { wayOutOf } from './wayOutOf';

/** Milliseconds in which the second half of a double press would answer the dialog unread. */
const DOUBLE_PRESS = 300;

const COLUMN = 'display: flex; flex-direction: column; gap: 8px;';

// A browser that doesn't know `light-dark` keeps to the colour before it.
const STYLES = {
  dialog: `${COLUMN} box-sizing: border-box; width: min(320px, 90vw); padding: 20px; border: 0; border-radius: 14px;
    background: Canvas; background: light-dark(#fff, #2c2c2e); color: CanvasText; font: 15px/1.4 system-ui, sans-serif;`,
  title: 'margin: 0; font-size: 17px;',
  message: 'margin: 0; white-space: pre-line;',
  buttons: 'display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 8px; margin-top: 8px;',
  button: `min-height: 44px; padding: 0 16px; border: 0; border-radius: 8px; background: transparent; cursor: pointer;
    color: LinkText; color: light-dark(#0a64c8, #7ab8ff); font: inherit; font-weight: 600;`,
  destructive: 'color: #d92d20; color: light-dark(#d92d20, #ff8078);',
} as const;

const element = <Tag extends keyof HTMLElementTagNameMap>(tag: Tag, style: string, text = '') => {
  const made = document.createElement(tag);
  made.style.cssText = style;
  made.textContent = text;
  return made;
};

/** Browsers have no dialog with buttons of one's own: this one looks and behaves like a phone's. */
export const showAlert = (title: string, message = '', buttons: AlertButton[] = [{ text: 'OK' }]): void => {
  const dialog = element('dialog', STYLES.dialog);
  dialog.role = 'alertdialog';
  dialog.ariaLabel = title || message;

  const choose = ({ onPress }: AlertButton) => {
    dialog.close();
    dialog.remove();
    onPress?.();
  };
  const wayOut = wayOutOf(buttons);
  const row = element('div', STYLES.buttons);
  for (const button of buttons) {
    const drawn = element('button', STYLES.button, button.text);
    if (button.style === 'destructive') drawn.style.cssText += STYLES.destructive;
    if (button.style === 'cancel') drawn.style.fontWeight = '400';
    // Else a second Enter would confirm what can't be undone.
    drawn.autofocus = button === wayOut;
    drawn.onclick = () => choose(button);
    row.append(drawn);
  }
  // The escape key cancels a dialog.
  dialog.oncancel = (event) => {
    event.preventDefault();
    if (wayOut) choose(wayOut);
  };

  if (title) dialog.append(element('h2', STYLES.title, title));
  if (message) dialog.append(element('p', STYLES.message, message));
  dialog.append(row);
  document.body.append(dialog);
  dialog.showModal();
  dialog.style.pointerEvents = 'none';
  setTimeout(() => (dialog.style.pointerEvents = ''), DOUBLE_PRESS);
  // In a low window the focus on a button has scrolled the question away.
  dialog.scrollTop = 0;
};
