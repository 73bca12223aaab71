import { noteWindow } from './noting';
import type { ShowDialog } from './types';

export { noteSystemWindows } from './noting';
export type { DialogButton } from './types';

const STYLE = `
.system-dialog { box-sizing: border-box; width: 320px; max-width: calc(100% - 32px);
  padding: 20px 20px 8px; border: 0; border-radius: 14px; color-scheme: light dark;
  background: light-dark(#fff, #303338); color: CanvasText; font: 15px/1.4 system-ui, sans-serif; box-shadow: 0 12px 40px #0005; }
.system-dialog::backdrop { background: #0006; }
.system-dialog h2 { margin: 0 0 6px; font-size: 17px; }
.system-dialog p { margin: 0; white-space: pre-line; }
.system-dialog footer { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; margin-top: 12px; }
.system-dialog button { min-height: 44px; padding: 0 12px; border: 0; border-radius: 8px; background: none;
  color: inherit; font: inherit; font-weight: 600; cursor: pointer; }
.system-dialog button[data-style=cancel] { font-weight: 400; }
.system-dialog button[data-style=destructive] { color: light-dark(#c62828, #ff8a80); }
`;

let styled = false;

function addStyle() {
  if (styled) return;
  styled = true;
  document.head.append(element('style', STYLE));
}

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text: string) {
  const node = document.createElement(tag);
  node.textContent = text;
  return node;
}

export const showDialog: ShowDialog = (
  title,
  message,
  buttons = [{ text: 'OK' }],
  { cancelable = true } = {},
) =>
  new Promise((resolve) => {
    addStyle();
    const end = noteWindow({ kind: 'dialog' });
    const dialog = document.createElement('dialog');
    dialog.className = 'system-dialog';
    dialog.setAttribute('role', 'alertdialog');
    dialog.setAttribute('aria-label', title || message || '');
    if (title) dialog.append(element('h2', title));
    if (message) dialog.append(element('p', message));

    const footer = document.createElement('footer');
    for (const { text, style = 'default', onPress } of buttons) {
      const button = element('button', text);
      button.dataset.style = style;
      button.onclick = () => {
        dialog.close();
        end();
        onPress?.();
      };
      footer.append(button);
    }
    dialog.append(footer);

    // Escape belongs to the dialog alone, not to the screen below it.
    dialog.onkeydown = (event) => event.stopPropagation();
    dialog.oncancel = (event) => {
      if (!cancelable) event.preventDefault();
    };
    dialog.onclose = () => {
      end();
      dialog.remove();
      resolve();
    };
    document.body.append(dialog);
    dialog.showModal();
  });
