import { useState } from 'react';

import { VindaraClient } from '@dmrdev/valtry/vindara/client';

import { feedbackOf, type Feedback } from './feedback';
import { advance, START, type FlowEvent, type Pass } from './flow';

/** Walks the flow, and keeps the server told. */
export function useFlow(pass: Pass) {
  const [flow, setFlow] = useState(START);
  const move = (event: FlowEvent) => setFlow((before) => advance(before, event, pass));

  /** Nothing else can be pressed meanwhile, back included. */
  async function waitFor<Answer>(request: Promise<Answer>) {
    move({ type: 'wait' });
    return request.finally(() => move({ type: 'answered' }));
  }

  /** A record that gets lost holds nobody up. */
  async function record(feedback: Feedback) {
    const { whyUnsub, whatLike = '', isConfirmed, feedbackId, whatDislike, whatExp } = feedback;
    const reply = await VindaraClient.getInstance()
      .sendUnsubscribeFeedback(
        whyUnsub,
        whatLike,
        isConfirmed ? 1 : 0,
        feedbackId,
        whatDislike,
        whatExp,
      )
      .catch(() => undefined);
    const id = reply && 'feedback_id' in reply && Number(reply.feedback_id);
    if (id && feedbackId === undefined) move({ type: 'recorded', feedbackId: id });
  }

  async function act(event: FlowEvent) {
    if (flow.isBusy) return;
    const feedback = feedbackOf(flow, event, pass);
    if (feedback?.isInPassing) void record(feedback);
    else if (feedback) await waitFor(record(feedback));
    move(event);
  }

  return { flow, act, waitFor };
}

export type Walk = ReturnType<typeof useFlow>;
