import type { SagaIterator } from 'redux-saga';
import { put, select } from 'redux-saga/effects';

import { latestAction } from '../core/listeners';
import { serverWorker } from '../core/server-worker';
import type { WorkerStep } from '../core/state/worker-step';
import { readStored } from '../core/stored-session';
import type { Utilisateur } from '../members/records';
import { getCountryCode } from '../places/actions';
import { getDeeplinkAuthGoogleApple, getSignin } from '../session/actions';
import { displayError } from '../ui/toast-actions';
import type { ApplicationState } from '../vindara/root-reducer';
import * as actions from './actions';
import { checkSmsCode } from './code-worker';
import { getRegistration, postLiveless, type SignUpRecord } from './requests';

type RegistrationAction = ReturnType<typeof actions.getRegistration>;
type FormValues = NonNullable<ApplicationState['form']['signup']>['values'];

const readForm = (state: ApplicationState) => state.form.signup?.values;

async function buildRecord(values: FormValues, payload: object): Promise<SignUpRecord> {
  const adwords = await readStored('SEO_VRA');
  return {
    firstname: values.signUpLogin ?? '',
    email: values.signUpEmail ?? '',
    password: values.signUpPassword,
    affiliate: 1,
    mailing: 1,
    deviceOS: '',
    phone_number: '',
    language: 'en',
    checkonly: 0,
    birthday: values.birthday,
    gender: Number(values.entity) as 1 | 2,
    origin: values.origin,
    checklogin: false,
    geoname_id: Number(values.geoname_id || values.city),
    ...payload,
    ...(adwords && { adwords }),
  };
}

const openAccount = (values: FormValues) =>
  serverWorker('getRegistration', {
    event: 'registration',
    attempt: actions.getRegistrationAttempt,
    ask: async ({ payload }: RegistrationAction) =>
      getRegistration(await buildRecord(values, payload)),
    *success(reply, { payload }): WorkerStep {
      const { checkonly, auth_id } = payload as { checkonly?: unknown; auth_id?: string };
      if (checkonly) {
        yield put(getCountryCode());
        yield put(actions.getRegistrationCheckSuccess(reply));
      } else if ('duplicate_user' in reply && reply.duplicate_user) {
        yield put(actions.getRegistrationDuplicateUser(reply.duplicate_user));
        yield put(displayError('this_email_is_already_in_use_by_another_account'));
      } else {
        const member = reply as Utilisateur;
        yield put(actions.getRegistrationSuccess(member));
        const { signUpEmail: username = '', signUpPassword: password = '' } = values;
        const puk = member.authInformation?.puk;
        const isSocial = member.uuid && puk && !password && auth_id;
        yield put(
          isSocial
            ? getDeeplinkAuthGoogleApple(member.uuid as number, puk, auth_id)
            : getSignin({ username, password }),
        );
      }
    },
    failure: actions.getRegistrationError,
    trouble: 'Username is already exist!',
    toasts: 'errors',
  });

function* register(action: RegistrationAction): SagaIterator {
  const values: FormValues | undefined = yield select(readForm);
  if (values) yield* openAccount(values)(action);
}

const sendFace = serverWorker('postLiveless', {
  event: 'postLiveless',
  attempt: actions.postLivelessAttempt,
  ask: ({ data }: ReturnType<typeof actions.postLiveless>) => postLiveless(data),
  success: actions.postLivelessSuccess,
  // Only the server's no is a verdict.
  failure: (error, reply) =>
    reply && !reply.canRetry ? actions.postLivelessError(error) : actions.resetLiveless(),
  trouble: 'Error in loading liveless...!!!',
  toasts: 'all',
});

export function* registerSaga(): SagaIterator {
  // Both go on through the sign-in that they end with.
  yield latestAction(actions.getRegistration.type, register, () => 'registration');
  yield latestAction(actions.checkSmsCodeVerify.type, checkSmsCode, ({ type }) => type);
  yield latestAction(actions.postLiveless.type, sendFace);
}
