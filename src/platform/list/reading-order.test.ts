/** @jest-environment jsdom */
import { keepOrder } from './reading-order';

jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });

const inPage = () => document.body.textContent;

test('rows are in order at the next key while they are walked through, else once the list rests', async () => {
  document.body.innerHTML = '<ul><li>0</li><li>1</li><li tabindex="0">2</li></ul>';
  const [first, ...others] = document.querySelectorAll('li');
  others.forEach((row, i) => keepOrder(row, i + 1));
  /** The list has scrolled on, and uses its first element again. */
  async function useFirstFor(index: number) {
    first.textContent = String(index);
    keepOrder(first, index);
    await Promise.resolve();
  }

  await useFirstFor(3);
  expect(inPage()).toBe('312');
  jest.runAllTimers();
  expect(inPage()).toBe('123');

  others[1].focus();
  await useFirstFor(0);
  expect(inPage()).toBe('012');
  expect(document.activeElement).toBe(others[1]);
});
