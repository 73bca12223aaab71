import { getPageWidth } from '@/platform/page';

import { Responsive } from './page';

jest.mock('@/platform/page');

it.each([
  [767, ['mobile', 'tablet']],
  [768, ['tablet']],
  [1023, ['tablet']],
  [1024, ['desktop']],
  [undefined, []],
])('a page of width %p counts as %p', (width, kinds) => {
  jest.mocked(getPageWidth).mockReturnValue(width);
  expect((['mobile', 'tablet', 'desktop'] as const).filter(Responsive)).toEqual(kinds);
});
