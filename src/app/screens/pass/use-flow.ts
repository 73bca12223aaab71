import { useRef, useState } from 'react';

import { report } from '@dmrdev/valtry';
import { VindaraClient } from '@dmrdev/valtry/vindara/client';
import { delay } from '@/app/helpers/values';

import { feedbackOf, type Feedback } from './feedback';
import { advance, isBusy, START, type FlowEvent, type Pass } from './flow';

/** So long a cancellation waits for the number of the member's answers. */
const PATIENCE = 3000;

/** Sends the survey's answers one after the other. Nobody waits for them, and one may get lost. */
function useRecords() {
  const last = useRef(Promise.resolve());
  /** The server's number for an answer, which those that complete it carry. */
  const number = useRef(0);

  function record({ isFurther, isConfirmed, ...feedback }: Feedback) {
    const { whyUnsub, whatLike = '', whatDislike, whatExp } = feedback;
    last.current = last.current.then(async () => {
      const reply = await VindaraClient.getInstance()
        .sendUnsubscribeFeedback(
          whyUnsub,
          whatLike,
          isConfirmed ? 1 : 0,
          isFurther ? number.current : undefined,
          whatDislike,
          whatExp,
        )
        .catch(report('recording the exit survey', {}));
      if (!isFurther && 'feedback_id' in reply)
        number.current = Number(reply.feedback_id) || number.current;
    });
  }

  async function getFeedbackId() {
    await Promise.race([last.current, delay(PATIENCE)]);
    return number.current;
  }

  return { record, getFeedbackId };
}

/** Walks the flow, and keeps the server told. */
export function useFlow(pass: Pass) {
  const [flow, setFlow] = useState(START);
  const { record, getFeedbackId } = useRecords();
  const move = (event: FlowEvent) => setFlow((before) => advance(before, event, pass));

  /** The panel's buttons are locked meanwhile, and the way back is open. True leads on from it. */
  async function waitFor(request: Promise<boolean>) {
    const { panel } = flow;
    move({ type: 'wait' });
    const isDone = await request.catch(report('changing the pass', false));
    move({ type: 'answered', panel, isDone });
  }

  function act(event: FlowEvent) {
    const feedback = feedbackOf(flow, event, pass);
    if (feedback) record(feedback);
    move(event);
  }

  return { flow, isBusy: isBusy(flow), act, waitFor, getFeedbackId };
}

export type Walk = ReturnType<typeof useFlow>;
