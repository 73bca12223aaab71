import { act, render } from '@testing-library/react-native';

import { NavigationService } from '@/app/navigation/navigation-service';

import { useHasModalFlag } from './windows';

function Window({ isOpen }: { isOpen: boolean }) {
  useHasModalFlag(isOpen);
  return null;
}

it.each([
  ['the upper first', [true, false], [false, false]],
  ['the lower first', [false, true], [false, false]],
])('the app knows of two windows until both have closed, %s', (_order, one, none) => {
  const Windows = ({ open }: { open: boolean[] }) =>
    open.map((isOpen, i) => <Window key={i} isOpen={isOpen} />);
  const { rerender, unmount } = render(<Windows open={[true, true]} />);
  act(() => rerender(<Windows open={one} />));
  expect(NavigationService.getHasModal()).toBe(true);
  act(() => rerender(<Windows open={none} />));
  expect(NavigationService.getHasModal()).toBe(false);

  act(() => rerender(<Windows open={[true, false]} />));
  unmount();
  expect(NavigationService.getHasModal()).toBe(false);
});
