/*
 * Checks what `sendCatchError` makes of a failure: a request that carries a shortened description,
 * or the bare `NO_ACTION`. All cases but the last look only at the returned action, without
 * sending it. The last one also runs the hook that adds the member and the open screen, against a
 * prepared state and storage.
 */
import { AxiosError, AxiosHeaders, type InternalAxiosRequestConfig } from 'axios';

import { initialState, runHook, stored, withDevice } from '../testing/run-hook';
import { rootReducer } from '../vindara/root-reducer';
import { sendCatchError, setRNScreenState } from './error-actions';

withDevice();

/**
 * Gives the payload of the report, or undefined where the error isn't reported: `NO_ACTION` has no
 * payload.
 */
const reportOf = (error: unknown, name?: string) => {
  const action = sendCatchError(error, name);
  return 'payload' in action ? (action.payload as Record<string, string>) : undefined;
};

it('reports the error, and nothing that it carries of a request', () => {
  const headers = new AxiosHeaders({ 'x-orvane-token': 'secret' });
  // Axios keeps the request's config on its errors. The same word stands in a header and in the
  // body, so a single check below covers both.
  const config = { headers, data: 'password=secret' } as InternalAxiosRequestConfig;
  const report = reportOf(new AxiosError('Broken', 'ERR_BAD', config), 'saga getMessages');
  expect(report?.actionName).toBe('saga getMessages');
  expect(JSON.parse(report?.error ?? '')).toMatchObject({ message: 'Broken', code: 'ERR_BAD' });
  expect(report?.error).not.toContain('secret');
  // A thrown string has no `message` to be filtered by. It is serialised like any other value,
  // hence the inner quotes, and the action name falls back to the default.
  expect(reportOf('abc')).toEqual({ error: '"abc"', actionName: 'Saga catch error' });
});

// An address is cut behind its host. In a message that mentions JSON, all from the first double
// quote to the last goes, with the dots that follow: quotes within the quoted text don't end it
// early, and the single-quoted 'S' stays.
it.each([
  ['No app shows https://selvane.test/deeplink/7/key', 'No app shows https://selvane.test/…'],
  [
    `Unexpected token 'S', "Salam "Sara""... is not valid JSON`,
    `Unexpected token 'S', … is not valid JSON`,
  ],
  ['JSON Parse error: Unexpected identifier "Sara"', 'JSON Parse error: Unexpected identifier …'],
])('leaves out what an error quotes: %s', (message, told) => {
  const { error } = reportOf(new Error(message))!;
  // A stack usually repeats the message, so the shortened text has to replace it there too.
  expect(JSON.parse(error)).toMatchObject({ message: told, stack: expect.stringContaining(told) });
  expect(error).not.toMatch(/key|Sara/);
});

// Undefined and null end here because reading their fields throws, which is caught; the object
// because it has a status; the rest by their wording, in whatever case and with or without the
// milliseconds.
it.each([
  undefined,
  null,
  { status: 500 },
  new Error('NETWORK Error'),
  new Error('Timeout exceeded!'),
  new Error('timeout of 60000ms exceeded'),
])('does not report %p', (error) => expect(sendCatchError(error)).toEqual({ type: 'NO_ACTION' }));

it('never throws, whatever it is given', () => {
  // The message must be one that would be reported. Only then does the error get as far as
  // `JSON.stringify`, which throws on the circle that `code` closes.
  const circular: { message: string; code?: unknown } = { message: 'round' };
  circular.code = circular;
  expect(sendCatchError(circular)).toEqual({ type: 'NO_ACTION' });
});

it('says who the member is and which screen was open', async () => {
  // Both values are in storage, but the hook reads only the keys on its own list, and `token`
  // isn't one of them.
  stored.set('uuid', '7').set('token', 'secret');
  const state = rootReducer(initialState(), setRNScreenState({ screen: 'Chat', modal: 'Tips' }));
  const action = sendCatchError(new Error('Broken'));
  const prepare = 'onPreparePayload' in action ? action.onPreparePayload : undefined;
  // The hook is run with a payload of its own, to show that it adds to what it is given and keeps
  // `actionName`.
  const { result } = await runHook(prepare, { actionName: 'x' }, state);
  expect(result).toMatchObject({
    actionName: 'x',
    user: { uuid: '7' },
    screenState: { screen: 'Chat', modals: ['Tips'] },
  });
  // Searches the whole result, so the token may not turn up in the settings or the screen state
  // either.
  expect(JSON.stringify(result)).not.toContain('secret');
});
