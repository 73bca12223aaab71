import { advance, isStoreManaged, type Flow, type FlowEvent, type Pass } from './flow';

/** One record of the exit survey. */
export interface Feedback {
  whyUnsub: string;
  /** The member has decided to cancel. */
  isConfirmed?: boolean;
  /** Of the record that this one completes. Without it the answer names a new one. */
  feedbackId?: number;
  whatLike?: string;
  whatDislike?: string;
  whatExp?: string;
  /** The next panel doesn't wait for the server. */
  isInPassing?: boolean;
}

/** What the server learns of this step, if anything. */
export function feedbackOf(flow: Flow, event: FlowEvent, pass: Pass): Feedback | undefined {
  const { panel, whyUnsub, feedbackId, isConfirmUnsub } = flow;
  if (event.type === 'reason') {
    const next = advance(flow, event, pass).panel;
    // These two ask on, and tell the reason with their own answer.
    if (next === 'dislike' || next === 'gift') return undefined;
    return { whyUnsub: event.text, isInPassing: next === 'story' };
  }
  if (event.type === 'accept') {
    const { text } = event;
    if (panel === 'dislike') return { whyUnsub, whatDislike: text };
    if (panel === 'story' && text) return { whyUnsub, feedbackId, whatExp: text };
    if (panel === 'liked')
      return { whyUnsub, feedbackId, whatLike: text, isConfirmed: isConfirmUnsub };
    if (panel === 'improvement') return { whyUnsub };
  }
  if (event.type === 'decline') {
    if (panel === 'gift' || panel === 'pause60Days') return { whyUnsub };
    if (panel === 'help') return { whyUnsub, feedbackId, isConfirmed: true };
    if (panel === 'areYouSure' && isStoreManaged(pass))
      return { whyUnsub, feedbackId, isConfirmed: true, isInPassing: true };
  }
  return undefined;
}
