import { WEB_URL } from '../constants/links';
import { readCredentials } from './sign-in-link';

const path = '/deeplink/12/secretKey/msg/5';
const credentials = { uuid: '12', secret: 'secretKey' };

test.each([
  [`${WEB_URL.PROD}${path}`, credentials],
  [`${WEB_URL.PROD}${path}?utm=mail`, credentials],
  [`selvane://open${path}`, credentials],
  [`https://elsewhere.example${path}`, null],
  [`https://elsewhere.example/?next=${WEB_URL.PROD}${path}`, null],
  [`${WEB_URL.PROD}@elsewhere.example${path}`, null],
  [`${WEB_URL.PROD}/deeplink//secretKey/msg`, null],
  [`${WEB_URL.PROD}/messages`, null],
  ['no address', null],
])('%s', (link, expected) => {
  expect(readCredentials(link)).toEqual(expected);
});
