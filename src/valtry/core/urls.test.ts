/*
 * Checks how the address of a request is put together, from filling placeholders and picking the
 * server by the path's prefix to appending the query and the app version, along with two helpers
 * for failures and encoding.
 */
import { checkMaintenance, getStringVariables, mergeProxy, rawUrlEncode } from './urls';

const servers = {
  v2: 'https://two.test',
  v3: 'https://three.test',
  v3k8s: 'https://cluster.test',
  v4: 'https://four.test/v4',
  mobilePayment: 'https://pay.test/mobile-payment',
};
const configuration = { getConfigs: () => ({ appversion: '1.4.0' }) };

test('variables fill a path without changing its shape', () => {
  const path = '/api/v4/deeplink/{{userid}}/{{puk}}?authid={{userid}}';
  expect(getStringVariables(path, { userid: 7, puk: 'a/b?c=d&e' })).toBe(
    '/api/v4/deeplink/7/a%2Fb%3Fc%3Dd%26e?authid=7',
  );
  // A value of `..` is emptied, since it would otherwise change the path's shape, and encoded
  // braces keep a value from being filled in as a placeholder itself.
  expect(getStringVariables(path, { userid: '..', puk: '{{userid}}' })).toBe(
    '/api/v4/deeplink//%7B%7Buserid%7D%7D?authid=',
  );
  expect(getStringVariables('/api/{{missing}}', { other: 1 })).toBe('/api/{{missing}}');
});

test.each([
  ['/api/v3k8s/virtualDate', 'https://cluster.test/virtualDate?appversion=1.4.0'],
  ['/api/v3/calls', 'https://three.test/calls?appversion=1.4.0'],
  [
    '/api/v4/offers/list?type=promo',
    'https://four.test/v4/offers/list?type=promo&appversion=1.4.0',
  ],
  ['/api/password/.json', 'https://two.test/password/.json?appversion=1.4.0'],
  ['/mobile-payment/index.php', 'https://pay.test/mobile-payment/index.php?appversion=1.4.0'],
])('%s goes to the server of its family', (path, url) => {
  // `/api/password/` names no version and goes to `v2`. The app version follows with `&` where the
  // path already has a query.
  expect(mergeProxy(servers, path, configuration)).toBe(url);
});

test('query values are encoded once, and absent ones left out', () => {
  // Zero and false have to survive, so only undefined may count as absent here.
  const queries = { city: 'Aix & co', page: 0, all: false, none: undefined };
  expect(mergeProxy(null, '/api/x', undefined, queries)).toBe(
    '/api/x?city=Aix%20%26%20co&page=0&all=false',
  );
});

test.each([
  [503, 503],
  ['Request failed with status code 503', 503],
  [500, 0],
  [{ status: 503 }, 0],
])('checkMaintenance(%j) is %d', (failure, code) => {
  // A bare number or a message text can report 503; an object that carries the status gives 0.
  expect(checkMaintenance(failure)).toBe(code);
});

test('only the first plus sign is escaped', () => {
  expect(rawUrlEncode('a+b+c')).toBe('a%2Bb+c');
});
