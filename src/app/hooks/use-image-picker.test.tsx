/*
 * Runs the picker hook through a table of picks and checks how each one ends. The platform's
 * picture and file calls, the permission check and the global overlay are replaced, while the hook
 * still goes through its own helpers. A row names the opener, what the library answers and the one
 * handler call expected with its values.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { permissions } from '@/platform/permissions';
import { pickPictures, takePicture, type Picture } from '@/platform/pictures';

import { useImagePicker } from './use-image-picker';

/**
 * Jest lifts `jest.mock` above the imports, and its factories may name outer variables only if
 * they begin with `mock`. This one is read when the hook runs, by which time it is set.
 */
const mockSetLoading = jest.fn();
jest.mock('./global-context', () => ({
  useGlobalLoading: () => ({ setLoadingGlobal: mockSetLoading }),
}));
jest.mock('@/platform/files', () => ({ files: { getMd5: async () => 'digest' } }));
jest.mock('@/platform/pictures', () => ({
  ...jest.requireActual('@/platform/pictures'),
  copyToSend: async (picture: Picture) => picture,
  pickPictures: jest.fn(),
  takePicture: jest.fn(),
}));
// Refusals reach `onError` through a timeout, so without running the timers by hand those rows
// would record no call.
jest.useFakeTimers();

const photo: Picture = { uri: 'file:///a/b.jpg', fileSize: 9, width: 800, height: 600 };

test.each<[string, 'openCamera' | 'openLibrary', Picture | Error | null, unknown[]]>([
  ['a photo', 'openLibrary', photo, ['onSuccess', { name: 'b.jpg', size: 9, hash: 'digest' }]],
  ['a GIF', 'openLibrary', { ...photo, type: 'image/gif' }, ['onError', 'invalid_file_type']],
  ['an empty file', 'openLibrary', { ...photo, fileSize: 0 }, ['onError', 'error_invalid_photo']],
  ['giving up', 'openLibrary', null, ['onCancel']],
  ['a failing library', 'openLibrary', new Error(), ['onError', 'library_error']],
  ['a blocked camera', 'openCamera', photo, ['onError', 'camera_access_not_granted']],
])('%s ends in one handler, without the overlay', async (_, open, answer, outcome) => {
  // Holds for every row, yet only the camera row ends on it.
  jest.spyOn(permissions, 'check').mockResolvedValue('blocked');
  jest.mocked(pickPictures).mockImplementation(async () => {
    if (answer instanceof Error) throw answer;
    return answer ? [answer] : [];
  });
  const store = createStore(() => ({}));
  const { result } = renderHook(useImagePicker, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const calls: unknown[][] = [];
  const note =
    (name: string) =>
    (...values: unknown[]) =>
      void calls.push([name, ...values]);

  await act(() =>
    result.current[open]({
      onSuccess: note('onSuccess'),
      onCancel: note('onCancel'),
      onError: note('onError'),
    }),
  );
  jest.runAllTimers();

  // `toMatchObject` compares array lengths too, so a second handler call would fail the row.
  expect(calls).toMatchObject([outcome]);
  expect(mockSetLoading).toHaveBeenLastCalledWith(false);
  expect(takePicture).not.toHaveBeenCalled();
});
