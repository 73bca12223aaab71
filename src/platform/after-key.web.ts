import type { TextInputKeyPressEvent } from 'react-native';

/** Calls back with the field's text once a pressed key has changed it, be it to the same. */
export function afterKey(event: TextInputKeyPressEvent, onText: (text: string) => void) {
  const field = event.target as unknown as HTMLInputElement;
  field.addEventListener('input', () => onText(field.value), { once: true });
}
