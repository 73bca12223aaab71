import { act, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { rootReducer, setSuccessSkipModal } from '@dmrdev/valtry';
import { NavigationService } from '@/app/navigation/navigation-service';

import { SuccessSkipModal } from './SuccessSkipModal';

jest.mock('@/app/helpers/screen', () => ({
  ...jest.requireActual('@/app/helpers/screen'),
  isIos: false,
}));
jest.mock('@/platform/animation', () => ({ Animation: () => null }));
// In tests the phone's driver ends every movement at once.
jest.mock('@/platform/native-driver', () => ({ hasNativeDriver: false }));

beforeEach(() => void jest.useFakeTimers());

test.each([
  ['SUCCESS', 850],
  ['SKIP', 950],
  ['SUPER_LIKE', 3000],
] as const)('%s closes after %d ms', (kind, end) => {
  const store = createStore(rootReducer);
  render(
    <Provider store={store}>
      <SafeAreaInsetsContext.Provider value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <SuccessSkipModal />
      </SafeAreaInsetsContext.Provider>
    </Provider>,
  );
  NavigationService.setHasModal(true);
  const isOpen = () => store.getState().successSkipModal.data === kind;

  act(() => void store.dispatch(setSuccessSkipModal(kind)));
  act(() => jest.advanceTimersByTime(end - 60));
  expect(isOpen()).toBe(true);
  act(() => jest.advanceTimersByTime(120));
  expect(isOpen()).toBe(false);
  expect(NavigationService.getHasModal()).toBe(false);
  expect(screen.toJSON()).toBeNull();
});
