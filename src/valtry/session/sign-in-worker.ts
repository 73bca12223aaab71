/*
 * Carries a sign-in from its action to the data of the first screens. signInMember picks the way's
 * action creators from a table, forgets whoever the device held, sends the request through ask,
 * and sorts the reply into a refusal for fraud, a list of errors or a member. A member's session
 * goes to the state before welcome fills the shared info and requests the profile, the pictures
 * and the lists. A start with a stored session reuses loadLists for the same lists.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';

import { getMyProfilePreferences } from '../account/actions';
import { ClientConfiguration } from '../core/config';
import { globalFireEvent } from '../core/events';
import { TRY_AGAIN } from '../core/outcome';
import { reportException } from '../core/server-worker';
import { resetMemberData } from '../core/state/member-data';
import { tellFailure } from '../core/tell-failure';
import { getHighlightedInvitations } from '../invitations/actions';
import { getMyPictures, getMyProfile } from '../me/actions';
import type { Utilisateur } from '../members/records';
import { getMessages } from '../messages/thread-actions';
import { getNotifications } from '../notifications/actions';
import * as actions from './actions';
import { deliverFarewells } from './farewells';
import { forgetMember } from './logout';
import {
  deeplinkSignIn,
  deeplinkSignInGoogleApple,
  deeplinkSignInRememberMe,
  signIn,
  type SignInResult,
} from './requests';

type SignInAction = ReturnType<
  | typeof actions.getSignin
  | typeof actions.getDeeplinkSignin
  | typeof actions.getDeeplinkSigninRememberMe
  | typeof actions.getDeeplinkAuthGoogleApple
>;

const getConfigs = () => ClientConfiguration.getInstance().getConfigs();

/**
 * The link requests read deviceOS from the configuration themselves, so appversion and deviceOS
 * are handed on for a password alone.
 */
function ask(action: SignInAction): Promise<SignInResult> {
  const { appversion, deviceOS } = getConfigs();
  switch (action.type) {
    case 'GET_SIGNIN': {
      const { username, password } = action.details;
      return signIn(username, password, appversion, deviceOS);
    }
    case 'GET_DEEPLINK_SIGNIN':
      return deeplinkSignIn(action.details.uuid, action.details.secret, action.reactivate);
    case 'GET_DEEPLINK_SIGNIN_REMEMBER_ME': {
      const { uuid, secret, connectBy } = action.details;
      return deeplinkSignInRememberMe(uuid, secret, connectBy);
    }
    case 'GET_DEEPLINK_SIGNIN_GOOGLE_APPLE':
      return deeplinkSignInGoogleApple(action.userid, action.userPuk, action.authid);
  }
}

const byPassword = {
  name: 'getSignin',
  attempt: actions.getSigninAttempt,
  success: actions.getSigninSuccess,
  failure: actions.getSigninError,
};
const byLink = {
  name: 'deeplinkSignin',
  attempt: actions.getSigninAttempt,
  success: actions.getDeeplinkSigninSuccess,
  failure: actions.getDeeplinkSigninError,
};

/**
 * Keyed by action type, so that one lookup gives signInMember the creators that differ between the
 * ways. The name is used when an exception is reported. A new way needs an entry here and a case
 * in ask.
 */
const waysIn = {
  GET_SIGNIN: byPassword,
  GET_DEEPLINK_SIGNIN: byLink,
  GET_DEEPLINK_SIGNIN_REMEMBER_ME: { ...byLink, name: 'deeplinkSigninRememberMe' },
  GET_DEEPLINK_SIGNIN_GOOGLE_APPLE: {
    name: 'deeplinkSigninGoogleApple',
    attempt: actions.getDeeplinkAuthGoogleAppleAttempt,
    success: actions.getDeeplinkAuthGoogleAppleSuccess,
    failure: actions.getDeeplinkAuthGoogleAppleError,
  },
};

export const SIGN_IN_TYPES = Object.keys(waysIn);

/** Signs a member in, on a device that no longer knows of another one. */
export function* signInMember(action: SignInAction): SagaIterator {
  const { name, attempt, success, failure } = waysIn[action.type];
  const isPassword = action.type === 'GET_SIGNIN';
  try {
    yield put(attempt(true));
    // This comes before the request because signInAt stores the new session's keys when the answer
    // arrives. A refused sign-in doesn't bring the earlier member back.
    yield call(forgetMember, true);
    yield call(deliverFarewells);
    const reply: SignInResult = yield call(ask, action);
    // An empty message with the fraud flag lets the state tell this refusal from a failed request.
    // No toast or event follows.
    if ('fraud' in reply && reply.fraud) {
      yield put(failure('', true));
      return;
    }
    if ('errors' in reply) {
      const message = reply.errors[0]?.message || TRY_AGAIN;
      yield put(failure(message));
      // The login form shows it itself.
      if (!isPassword) yield call(tellFailure, message);
      globalFireEvent(reply, 'signin', true);
      return;
    }
    const member = reply as Utilisateur;
    if (!member.authInformation) throw new Error('The reply holds no session');
    // What screens asked for meanwhile was refused for want of a session.
    yield put(resetMemberData(true));
    yield put(success(member.authInformation));
    const { deviceOS, appversion } = getConfigs();
    // With a password the reply's update and rating hints count when deviceOS is configured, by
    // link when appversion is.
    yield call(welcome, member, Boolean(isPassword ? deviceOS : appversion));
    // The requests of welcome have been put by now, but their answers may still be on the way.
    globalFireEvent(member, 'signin', false);
  } catch (exception) {
    // Ends the isFetching that the attempt began, which a throw from a step above would otherwise
    // leave on.
    yield put(failure('Username or Password incorrect!'));
    yield call(reportException, name, exception, 'signin');
  }
}

/** Loads what the first screens need, unless the app has to be updated first. */
function* welcome(member: Utilisateur, heedsVersion: boolean): SagaIterator {
  const { uuid = 0, entity, premium, authInformation } = member;
  // A premium of false is saved as null too.
  yield put(
    actions.saveSharedInfo({
      uuid,
      entity,
      premium: premium || null,
      emailOk: null,
      pushOnlineMessage: null,
    }),
  );
  // The profile and the lists aren't requested on this path, yet the shared info above is already
  // saved.
  if (heedsVersion && authInformation?.showUpdateApp) {
    yield put(actions.showUpdateApp());
    return;
  }
  yield put(getMyProfile(uuid));
  yield put(getMyPictures(uuid));
  yield call(loadLists, entity);
  if (heedsVersion && authInformation?.showRatingApp) yield put(actions.showRatingApp());
}

/** What every start of a session brings, beside the member's own profile. */
export function* loadLists(entity: number | undefined): SagaIterator {
  yield put(getMyProfilePreferences());
  yield put(getMessages());
  yield put(actions.getSigninXmpp());
  yield put(getHighlightedInvitations(entity));
  yield put(getNotifications(0, ''));
}
