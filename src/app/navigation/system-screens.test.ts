import { launchImageLibraryAsync } from 'expo-image-picker';
import { dismissBrowser, openBrowserAsync } from 'expo-web-browser';

import { clearRNScreenModals } from '@dmrdev/valtry';
import { inAppBrowser } from '@/platform/in-app-browser';
import { pickPictures } from '@/platform/pictures';

import { asyncLogout } from '../service/log-out';
import { addWindow, closeWindows, hasWindow, removeWindow, type OpenWindow } from './open-windows';

jest.mock('@/platform/device', () => ({
  ...jest.requireActual('@/platform/device'),
  deviceOS: 'ios',
}));
jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: {},
}));
jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(), dismissBrowser: jest.fn() }));
jest.useFakeTimers();

const pass = (time: number) => jest.advanceTimersByTimeAsync(time);

/** As the phone does: one page at a time, none closed while it opens. */
function showPages() {
  const shown: string[] = [];
  let answer: ((value: never) => void) | undefined;
  jest.mocked(openBrowserAsync).mockImplementation((url) => {
    if (answer) return new Promise(() => {});
    shown.push(url);
    return new Promise((resolve) => (answer = resolve));
  });
  const finish = () => {
    answer?.({ type: 'cancel' } as never);
    answer = undefined;
  };
  jest.mocked(dismissBrowser).mockImplementation(() => {
    setTimeout(finish, 400);
    return new Promise(() => {});
  });
  return { shown, finish };
}

/** A sheet of ours. */
function openSheet() {
  const close = jest.fn(() => removeWindow(sheet));
  const sheet: OpenWindow = { isSystem: true, isLeaving: false, actions: { current: { close } } };
  addWindow(sheet);
  return close;
}

test('a picker or a page has gone before the app goes on, and nothing closes beneath it', async () => {
  let cancel = (_: never) => {};
  jest
    .mocked(launchImageLibraryAsync)
    .mockImplementation(() => new Promise((resolve) => (cancel = resolve)));
  const closeSheet = openSheet();
  const goOn = jest.fn();
  void pickPictures().then(goOn);
  const lead = jest.fn();
  void closeWindows().then(lead);
  await pass(5000);
  expect(closeSheet).not.toHaveBeenCalled();

  cancel({ assets: null, canceled: true } as never);
  await pass(500);
  expect([goOn, closeSheet].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
  await pass(500);
  expect([goOn, closeSheet, lead].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1]);
});

test('a session that ends beneath a picker leaves the screens there until it has gone', async () => {
  let cancel = (_: never) => {};
  jest
    .mocked(launchImageLibraryAsync)
    .mockImplementation(() => new Promise((resolve) => (cancel = resolve)));
  void pickPictures();
  // Nobody is signed in.
  jest.spyOn(console, 'warn').mockImplementation();
  const dispatch = jest.fn();
  void asyncLogout(dispatch, true, true);
  await pass(5000);
  expect(dispatch).not.toHaveBeenCalled();
  cancel({ assets: null, canceled: true } as never);
  await pass(1000);
  expect(dispatch).toHaveBeenCalledWith(clearRNScreenModals());
});

test('a page gives way to the next one and to what leads elsewhere', async () => {
  const { shown, finish } = showPages();
  const ends: string[] = [];
  const open = (url: string) => void inAppBrowser.open(url).then(() => ends.push(url));
  open('one');
  await pass(100);
  open('one');
  await pass(2000);
  expect(ends).toEqual([]);
  open('two');
  await pass(2000);
  expect([shown, ends]).toEqual([
    ['one', 'two'],
    ['one', 'one'],
  ]);
  const lead = jest.fn();
  void closeWindows().then(lead);
  await pass(2000);
  expect(lead).toHaveBeenCalled();
  open('three');
  await pass(2000);
  finish();
  await pass(2000);
  expect(ends).toEqual(['one', 'one', 'two', 'three']);
  expect(hasWindow()).toBe(false);
});

test('a page that never opened holds up neither the next one nor what leads elsewhere', async () => {
  jest.mocked(openBrowserAsync).mockReturnValue(new Promise(() => {}));
  jest.mocked(dismissBrowser).mockReturnValue(new Promise(() => {}));
  void inAppBrowser.open('one');
  void inAppBrowser.open('two');
  await pass(3000);
  expect(openBrowserAsync).toHaveBeenLastCalledWith('two', expect.anything());
  const lead = jest.fn();
  void closeWindows().then(lead);
  await pass(3000);
  expect(lead).toHaveBeenCalled();
  jest.mocked(openBrowserAsync).mockResolvedValue({ type: 'locked' } as never);
  const third = inAppBrowser.open('three');
  await pass(3000);
  expect(await third).toBe(false);
});
