/*
 * Checks the reducers that `genericSlice` builds, with the real action creators and the real
 * request table, so some expectations rest on the start values that the table gives.
 */
import {
  errReduxData,
  resetReduxData,
  resultType,
  setReduxData,
  setReduxError,
} from '../request-actions';
import { initialRequestApiState } from '../request-state';
import { genericSlice } from './generic-slice';

const run = (reduce: ReturnType<typeof genericSlice>, ...actions: { type: string }[]) =>
  actions.reduce(reduce, reduce(undefined, { type: 'START' }));

/**
 * Has to equal the `initData` of `ageFilter` in the request table; a change there must be repeated
 * here.
 */
const AGES = { enable: false, ageStart: 18, ageEnd: 99 };

it('gathers pages, and forgets the extras that an answer lacks', () => {
  const page = (testimony: number[]) =>
    setReduxData('getTestimony', {
      testimony,
      data: testimony,
      hasMoreToLoad: testimony.length > 0,
    });
  const reduce = genericSlice('getTestimony');
  const two = run(reduce, page([1, 2, 3]), page([4, 5]));
  expect(two).toMatchObject({ testimony: [1, 2, 3, 4, 5], data: [4, 5], hasMoreToLoad: true });
  // The empty page adds nothing to the five entries, and its `hasMoreToLoad: false` is stored as
  // undefined, as the reducer does with falsy flags.
  expect(reduce(two, page([]))).toMatchObject({
    testimony: [1, 2, 3, 4, 5],
    hasMoreToLoad: undefined,
  });
  // A missing `testimony` drops the gathered list, whereas the empty one above kept it.
  expect(reduce(two, setReduxData('getTestimony', { data: [] }))).toMatchObject({
    testimony: undefined,
  });
  expect(reduce(two, resetReduxData('getTestimony'))).toStrictEqual(initialRequestApiState);
});

it('drops the data on a failure, back to what the request starts with, but not on an error', () => {
  const reduce = genericSlice('ageFilter');
  const loaded = run(reduce, setReduxData('ageFilter', { data: { enable: true } }));
  expect(reduce(loaded, setReduxError('ageFilter', 'no'))).toMatchObject({
    data: { enable: true },
    error: 'no',
  });
  expect(reduce(loaded, errReduxData('ageFilter', 'no', { dateError: 'now' }))).toMatchObject({
    data: AGES,
    error: 'no',
    dateError: 'now',
  });
  expect(run(reduce, { type: resultType('ageFilter', 'ATTEMPT') })).toMatchObject({
    isFetching: true,
    data: AGES,
  });
});

it('drops one member of the blocklist, whose id may be text', () => {
  const entry = (uuid?: number | string) => ({ profil: { uuid } });
  const reduce = genericSlice('blacklist');
  const ignore = { type: 'REQUEST_API_blacklist_IGNORE', uuid: 42 };
  // The text '42' has to match the number 42 of the action, while the entry without an id matches
  // nobody and stays.
  const list = setReduxData('blacklist', { data: [entry(7), entry('42'), entry()] });
  expect(run(reduce, list, ignore).data).toEqual([entry(7), entry()]);
  // Data that isn't a list can't be filtered, so it turns into an empty list.
  expect(
    run(reduce, setReduxData('blacklist', { data: { lockUserId: '1' } }), ignore).data,
  ).toEqual([]);
});

it('leaves the results of other requests alone, also of those whose name begins the same', () => {
  const reduce = genericSlice('filter');
  const held = run(reduce);
  // The stem ends in an underscore, so `REQUEST_API_filter_` doesn't fit a type that goes on with
  // `filters`.
  expect(reduce(held, setReduxData('filters', { data: 1 }))).toBe(held);
  // Here the stem does fit, but `REMOVE_ITEM` is no outcome that the reducer has a case for.
  expect(reduce(held, { type: 'REQUEST_API_filter_REMOVE_ITEM' })).toBe(held);
});
