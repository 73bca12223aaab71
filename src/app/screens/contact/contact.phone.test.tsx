import { fireEvent } from '@testing-library/react-native';

import { fill, find, findText, openApp, press, server } from '@/app/testing/phone';

test('a visitor finds customer service behind the help button', async () => {
  await openApp();
  await press('login-button');
  await press('login-email');
  await press('link-forgot-password');
  await press('help-button');
  await press('option-1');
  await findText('My account');
  await fill('field-contact-name', 'Sara');
  await fill('field-contact-email', 'sara@example.com');
  await fill('field-contact-message', 'I am locked out.');

  server.world.services.captchaTokens.add('solved');
  const data = JSON.stringify({ type: 'token', token: 'solved' });
  fireEvent(await find('web-page'), 'message', { nativeEvent: { data } });
  await press('btn-service-client-submit');
  await findText('We answer you soon');
});
