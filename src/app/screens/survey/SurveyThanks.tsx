import { useDispatch, useSelector } from 'react-redux';

import { clearBatchSurveyQuestion, type ApplicationState } from '@dmrdev/valtry';
import { getReferralLink } from '@/app/constants/links';
import { links } from '@/platform/links';

import { Step2SurveyBatch } from './Step2SurveyBatch';

interface SurveyReply {
  question?: string;
  chosen?: string;
  success?: unknown;
  message?: string;
}

/** Follows the answer to an in-app message's question. Who likes the app is led to the store. */
export function SurveyThanks() {
  const dispatch = useDispatch();
  const reply = useSelector(
    (state: ApplicationState) => state.batchSurvey.data as SurveyReply | null,
  );
  const { question = '', chosen, success, message } = reply ?? {};
  const code = `${question}/${chosen}`;
  const isNightGame = code.includes('night');

  function dismiss() {
    dispatch(clearBatchSurveyQuestion());
    if (question.includes('review') && chosen === 'yes') void links.open(getReferralLink());
  }

  return (
    <Step2SurveyBatch
      isNightGame={isNightGame}
      isYesAnswer={isNightGame && code.includes('yes')}
      message={success ? message : undefined}
      onDismiss={dismiss}
      visible={Boolean(reply)}
    />
  );
}
