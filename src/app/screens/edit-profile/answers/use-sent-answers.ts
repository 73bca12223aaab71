import { useQueryClient } from '@tanstack/react-query';
import { useSelector, useStore } from 'react-redux';

import {
  displayError,
  getMyProfile,
  postProfileAnswer,
  selectMe,
  type ApplicationState,
} from '@dmrdev/valtry';
import { useOwnRequest } from '@/app/hooks/use-own-request';

import { LIMIT_QUESTION, withAnswer, type Written } from './answer-rules';

/** Saves an answer to a profile question. The server takes all of them, in place of those it had. */
export function useSentAnswers() {
  const store = useStore<ApplicationState>();
  const queries = useQueryClient();
  const list = useOwnRequest('postProfilAnswer');
  const profile = useOwnRequest('monprofil');
  // Also of an answer left before: the next is sent together with it.
  const isPosting = useSelector((state: ApplicationState) => state.postProfilAnswer.isFetching);

  /** Gives whether the server has taken it. */
  async function save(written: Written, replacedId?: number) {
    const readMe = () => selectMe(store.getState());
    const { uuid, profileAnswers: seen = [] } = readMe();
    // What is sent replaces them all: another device may have added some, or a save without a reply.
    const { error: unread } = await profile.send(getMyProfile(uuid));
    if (unread && store.getState().postProfilAnswer.error) {
      store.dispatch(displayError(unread));
      return false;
    }
    let answers = withAnswer(readMe().profileAnswers ?? [], written, replacedId);
    if (answers.length > LIMIT_QUESTION) {
      // There it gives way: the member saw its place free.
      const known = [written, ...seen].map(({ question_id }) => question_id);
      answers = answers.filter(({ question_id }) => known.includes(question_id));
    }
    const { error } = await list.send(postProfileAnswer(answers));
    if (!error) void queries.invalidateQueries({ queryKey: ['profile'] });
    return !error;
  }

  return { save, isSaving: isPosting || profile.isBusy };
}
