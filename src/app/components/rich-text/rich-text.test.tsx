import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { rootReducer } from '@dmrdev/valtry';
import { NavigationService } from '@/app/navigation/navigation-service';
import { links } from '@/platform/links';

import { LinksInText } from './LinksInText';
import { extractLinksFromString } from './links';
import { splitAtTokens } from './tokens';

test.each([
  ['only words', ['only words']],
  ['a <b>bold</b> word', ['a ', 'BOLD', ' word']],
  ['<b>never closed', ['NEVER CLOSED']],
  ['<b>bold<br/>not any more</b>', ['BOLD', '\n', 'not any more']],
  ['one<br>two', ['one', '\n', 'two']],
  ['<b></b>', []],
  ['<B>a</B>', ['<B>a</B>']],
])('%s', (text, pieces) => {
  const drawn = splitAtTokens(text).map((piece) =>
    piece.kind === 'bold' ? piece.text.toUpperCase() : piece.text,
  );
  expect(drawn).toEqual(pieces);
});

test.each([
  ["See <a href='/cgu'>this</a>, <a class='x' href='http://a.b' id='y'>that</a>!", 2],
  ['<a href="/cgu">double quotes</a>', 0],
  ["<a href='/cgu'><b>this</b></a>", 0],
  ['<a>bare</a>', 0],
])('%s holds %d links', (text, count) => {
  expect(extractLinksFromString(text)).toHaveLength(count);
});

const store = createStore(rootReducer);
const draw = (text: string, clearData?: () => void) =>
  render(
    <Provider store={store}>
      <LinksInText clearData={clearData} text={text} />
    </Provider>,
  );

test('a text keeps its order, and shows without any link', () => {
  draw("Go <a href='/cgu'>here</a> or <a href='/login'>there</a>.");
  expect(screen.toJSON()).toHaveTextContent('Go here or there.');
  draw('Your <a>offer</a> waits');
  expect(screen.getByText('Your offer waits')).toBeTruthy();
});

test.each([
  ['https://a.b/c', null, 'https://a.b/c'],
  ['httpx://a.b', null, null],
  ['javascript:alert(1)', null, null],
  ['/nowhere', null, null],
  ['/login', ['Login'], null],
  ['/cgu#payment#x', ['CGU', { hash: 'payment' }], null],
  ['/forgot-password', ['ForgotPassword', { loginType: 'EMAIL' }], null],
])('the link %s', (address, screenOpened, pageOpened) => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  const open = jest.spyOn(links, 'open').mockResolvedValue(true);
  const clearData = jest.fn();
  draw(`<a href='${address}'>link</a>`, clearData);
  fireEvent.press(screen.getByText('link'));

  expect(clearData).toHaveBeenCalled();
  expect(navigate.mock.calls).toEqual(screenOpened ? [screenOpened] : []);
  expect(open.mock.calls).toEqual(pageOpened ? [[pageOpened]] : []);
  jest.restoreAllMocks();
});
