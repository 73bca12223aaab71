import { isAxiosError } from 'axios';
import type { SagaIterator } from 'redux-saga';
import { call, delay, put, select } from 'redux-saga/effects';

import { ClientConfiguration } from '../core/config';
import type { Failure } from '../core/factory';
import { everyAction, latestAction, orderedAction } from '../core/listeners';
import { tellOutcome } from '../core/outcome';
import { refusal, serverWorker } from '../core/server-worker';
import type { WorkerStep } from '../core/state/worker-step';
import { report } from '../core/report';
import {
  getMyProfileSuccess,
  getPictures,
  getPicturesAttempt,
  getPicturesError,
  getPicturesSuccess,
  setMessageSuccessUpdateMyProfile,
} from '../me/actions';
import { reloadMyProfile } from '../me/reload';
import { addModalQueue } from '../ui/modal-actions';
import { displayError, displaySuccess, limitVisitProfile } from '../ui/toast-actions';
import type { ApplicationState } from '../vindara/root-reducer';
import * as actions from './actions';
import { Utilisateur } from './records';
import {
  getListProfilQuestion,
  getProfil,
  getProfilMedias,
  postProfileAnswer,
  reportProfileContent,
} from './requests';
import { isLimitVisit } from './visits';

/** The server has a reason, in words, why this profile can't be shown now. */
const readConflict = (failure: unknown): string => {
  const { statusCode, message } = (isAxiosError(failure) && failure.response?.data) || {};
  return (statusCode === 409 && message) || '';
};

const loadProfile = serverWorker('getProfil', {
  event: 'profil',
  attempt: actions.getProfilAttempt,
  *ask({
    payload,
  }: ReturnType<typeof actions.getProfil>): WorkerStep<Utilisateur | Failure | null> {
    try {
      return yield call(getProfil, payload);
    } catch (failure) {
      const message = readConflict(failure);
      if (!message) throw failure;
      yield put(displayError(message));
      return refusal('conflict', 'ERROR_409');
    }
  },
  *success(profile, { payload }): WorkerStep {
    yield put(actions.getProfilSuccess(profile));
    if (payload.isBack) yield call(reloadMyProfile);
  },
  failure: actions.getProfilError,
  trouble: 'Error occured while fetching Myprofile Info',
});

const loadPictures = serverWorker('getProfilMedias', {
  event: 'profilePhotos',
  attempt: getPicturesAttempt,
  ask: ({ uuid }: ReturnType<typeof getPictures>) => getProfilMedias(uuid),
  success: getPicturesSuccess,
  failure: getPicturesError,
  trouble: 'Error ocured while fethcing My profile Medias information',
});

const loadAhead = serverWorker('preloadProfile', {
  event: 'preloadProfile',
  attempt: actions.preloadProfileAttempt,
  async ask({ uuid, source }: ReturnType<typeof actions.preloadProfile>) {
    const [profile, photos] = await Promise.all([
      getProfil({ uuid, source, preload: true }),
      getProfilMedias(uuid),
    ]);
    return profile && Object.assign(profile, { photos });
  },
  success: actions.preloadProfileSuccess,
  failure: actions.preloadProfileError,
  trouble: 'Error ocured while fethcing profile & Medias information',
});

function* visit({ redirect }: ReturnType<typeof limitVisitProfile>): SagaIterator {
  // A count that can't be read keeps nobody out.
  const isLimited: boolean = yield call(() =>
    isLimitVisit().catch(report('counting visits', false)),
  );
  if (isLimited) yield put(addModalQueue('limitVisitProfile'));
  else yield call(redirect);
}

const loadQuestions = serverWorker('getListProfilQuestion', {
  event: 'listProfilQuestion',
  attempt: actions.getListProfileQuestionAttempt,
  ask: getListProfilQuestion,
  success: actions.getListProfileQuestionSuccess,
  failure: actions.getListProfileQuestionError,
  trouble: 'Error occured while fetching List question Info',
});

/** There the screen that closes would swallow a toast. */
const closingTime = () =>
  ClientConfiguration.getInstance().getConfigs().deviceOS === 'ios' ? 500 : 0;

type AnswersAction = ReturnType<typeof actions.postProfileAnswer>;

/** The next answer is sent together with these, however long the reload takes. */
function* keepAnswers(accepted: AnswersAction['data']): WorkerStep {
  const { monprofil, listProfilQuestion }: ApplicationState = yield select();
  const { profileAnswers = [] } = monprofil.monprofil;
  const sentences = new Map([
    ...profileAnswers.map((held) => [held.question_id, held.question_sentence] as const),
    ...(listProfilQuestion.data ?? []).map(({ id, sentence }) => [id, sentence] as const),
  ]);
  const answers = accepted.map((answer) => ({
    ...answer,
    question_sentence: sentences.get(answer.question_id) ?? '',
  }));
  yield put(
    getMyProfileSuccess(new Utilisateur({ ...monprofil.monprofil, profileAnswers: answers })),
  );
}

const saveAnswers = serverWorker('postProfileAnswer', {
  event: 'postProfilAnswer',
  attempt: actions.postProfileAnswerAttempt,
  ask: ({ data }: AnswersAction) => postProfileAnswer(data),
  *success(reply, action): WorkerStep {
    yield* keepAnswers(action.data);
    yield put(actions.postProfileAnswerSuccess(reply));
    tellOutcome(action, '');
    yield call(reloadMyProfile);
    const message = reply.success?.message;
    if (!message) return;
    yield delay(closingTime());
    yield put(setMessageSuccessUpdateMyProfile(message));
  },
  failure: actions.postProfileAnswerError,
  trouble: 'Error occured while fetching List question Info',
  toasts: 'errors',
  toastDelay: closingTime,
});

const reportAnswer = serverWorker('reportProfileContent', {
  event: 'reportProfileContent',
  attempt: actions.reportProfileContentAttempt,
  ask: ({ uuid, questionId }: ReturnType<typeof actions.reportProfileContent>) =>
    reportProfileContent(uuid, questionId),
  *success(reply): WorkerStep {
    yield put(actions.reportProfileContentSuccess(reply));
    if (reply.message) yield put(displaySuccess(reply.message));
  },
  failure: actions.reportProfileContentFail,
  trouble: 'Error occured while report profile content',
  toasts: 'errors',
});

export function* profilSaga(): SagaIterator {
  yield latestAction(actions.getProfil.type, loadProfile);
  yield latestAction(getPictures.type, loadPictures);
  yield latestAction(actions.preloadProfile.type, loadAhead);
  yield latestAction(limitVisitProfile.type, visit);
  yield latestAction(actions.getListProfileQuestion.type, loadQuestions);
  yield orderedAction(actions.postProfileAnswer.type, saveAnswers);
  yield everyAction(actions.reportProfileContent.type, reportAnswer);
}
