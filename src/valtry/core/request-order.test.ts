import { readInOrder, writeInOrder } from './request-order';

const settle = () => new Promise((resolve) => setTimeout(resolve));

test('a write that hangs holds up those about the same, and a look at its address', async () => {
  const sent: string[] = [];
  let answer = () => {};
  const hang = () => new Promise<void>((resolve) => (answer = resolve));
  const send = (name: string) => async () => void sent.push(name);

  void writeInOrder('/invite', 7, hang);
  void writeInOrder('/invite', 7, send('the same again'));
  void writeInOrder('/invite', 8, send('another'));
  void writeInOrder('/invite', undefined, send('nobody'));
  void readInOrder('/invite', send('a look'));
  void readInOrder('/profile', send('another address'));
  await settle();
  expect(sent.sort()).toEqual(['another', 'another address', 'nobody']);

  answer();
  await settle();
  expect(sent.slice(3)).toEqual(['the same again', 'a look']);
});
