/*
 * Checks the action creators, the reducer table and the ready-made slices built on it, by feeding
 * them actions and comparing the states. Where `toBe` stands, identity is the point: an action
 * without effect must return the same object, and a reset the initial one. The three creators at
 * the top serve as plain triggers in several cases, so their names say nothing about the slice
 * under test.
 */
import { action, nameTable } from './action';
import { openSlice, queueSlice, requestSlice } from './shapes';
import { slice } from './slice';

const add = action('ADD', (name: string) => ({ name }));
const activate = action('ACTIVATE', (name: string) => ({ name }));
const clear = action('CLEAR');

describe('action', () => {
  it('leaves out what the caller leaves out, and nothing else', () => {
    const create = action('FIND', (text?: string, start: number | null = 0) => ({ text, start }));
    // `toStrictEqual` tells a missing key from one that holds undefined, so `text` must really be
    // absent, while the default of `start` is filled in.
    expect(create()).toStrictEqual({ type: 'FIND', start: 0 });
    // The empty text and null are values that the caller gave, so they stay.
    expect(create('', null)).toStrictEqual({ type: 'FIND', text: '', start: null });
    expect(create.type).toBe('FIND');
  });

  it('has tables in which a name stands for itself', () => {
    expect(nameTable('ONE', 'TWO')).toEqual({ ONE: 'ONE', TWO: 'TWO' });
  });
});

describe('slice', () => {
  const initial = { open: false, count: 0 };
  const reduce = slice(initial)
    .on([add, activate], ({ name }, { count }) => ({ count: count + name.length }))
    .on('OPEN', { open: true })
    .reset(clear);

  it('lays fields over what it holds, and never changes it in place', () => {
    const open = reduce(undefined, { type: 'OPEN' });
    // The three letters of 'abc' raise the count from 0 to 3, and `open` survives because the case
    // returns `count` alone.
    expect(reduce(open, add('abc'))).toEqual({ open: true, count: 3 });
    expect(open).toEqual({ open: true, count: 0 });
    expect(reduce(open, clear())).toBe(initial);
  });

  it('gives the same object back for an action that it does not know', () => {
    const held = { open: true, count: 1 };
    expect(reduce(held, { type: 'OTHER' })).toBe(held);
  });
});

it('keeps the last answer and the last error of a request until the next end', () => {
  const attempt = action('ATTEMPT');
  const success = action('SUCCESS', (data: string) => ({ data }));
  const failure = action('FAIL', (error: string) => ({ error }));
  const reduce = requestSlice<string>({ attempt, success, failure, clear });
  const run = (...actions: { type: string }[]) =>
    actions.reduce(reduce, reduce(undefined, clear()));

  // The failure leaves `data` alone and the attempt sets nothing but `isFetching`, so 'a' and 'no'
  // are both still there.
  expect(run(success('a'), failure('no'), attempt())).toMatchObject({
    isFetching: true,
    data: 'a',
    error: 'no',
  });
  expect(run(failure('no'), success('b'))).toMatchObject({
    isFetching: false,
    data: 'b',
    error: '',
  });
  expect(run(success('a'), clear()).data).toBeNull();
});

it('shows modals one after another, each once', () => {
  const reduce = queueSlice(add, activate, clear);
  const waiting = [add('one'), add('two')].reduce(reduce, reduce(undefined, clear()));
  // 'two' is waiting already, so the queue doesn't grow.
  expect(reduce(waiting, add('two'))).toBe(waiting);

  const shown = reduce(waiting, activate('one'));
  expect(shown).toEqual({ active: 'one', queue: ['two'] });
  // 'one' has left the queue but is on show, which also bars it from being queued again.
  expect(reduce(shown, add('one'))).toBe(shown);
  // Activating the empty name closes the modal on show. 'two' doesn't move up by itself; it waits
  // for its own activation.
  expect(reduce(shown, activate(''))).toEqual({ active: '', queue: ['two'] });
  expect(reduce(shown, clear())).toEqual({ active: '', queue: [] });
});

it('closes a window by any of its closing actions', () => {
  const reduce = openSlice(add, activate, clear);
  const open = reduce(undefined, add('x'));
  // Both closing actions start from the same `open` state, which holds because the reducer returns
  // new objects.
  expect([open, reduce(open, activate('x')), reduce(open, clear())].map((one) => one.open)).toEqual(
    [true, false, false],
  );
});
