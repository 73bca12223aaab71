import { readSettings } from './build-settings';

const SERVER_URL = 'https://api.example.com';

test.each([
  [{}, 'on'],
  [{ SERVER_URL }, 'off'],
  [{ PROD_CHAT_HOST: 'chat.example.com' }, 'off'],
  [{ SERVER_URL, STAND_IN_URL: SERVER_URL }, 'on'],
  [{ SERVER_URL, DEVELOPER_PAGE: 'on' }, 'on'],
  [{ DEVELOPER_PAGE: 'off' }, 'off'],
])('with %j the developer page is %s', (env, developerPage) => {
  expect(readSettings(env).developerPage).toBe(developerPage);
});
