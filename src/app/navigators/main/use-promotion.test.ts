import { NavigationService } from '@/app/navigation/navigation-service';

import { openRunningPromotion } from './use-promotion';

jest.mock('@/app/navigation/page-tracking');

test.each([
  ['Discovery', 'SalePromo'],
  ['Call', 'Call'],
  ['CardPayment', 'CardPayment'],
  ['CongratulationPayment', 'CongratulationPayment'],
])('a running promotion takes a member from %s to %s', (from, to) => {
  NavigationService.setCurrentScreen(from);
  openRunningPromotion({
    hasAndroidPromo: '43',
    androidPromoStarttime: new Date().toISOString().slice(0, 19),
    androidPromoDisplayDay: 1,
  });
  expect(NavigationService.getCurrentScreen()).toBe(to);
});
