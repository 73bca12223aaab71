import { advance, isStoreManaged, type Flow, type FlowEvent, type Pass } from './flow';

/** One record of the exit survey. */
export interface Feedback {
  whyUnsub: string;
  /** The member has decided to cancel. */
  isConfirmed?: boolean;
  /** It completes the record before it; otherwise the answer names a new one. */
  isFurther?: boolean;
  whatLike?: string;
  whatDislike?: string;
  whatExp?: string;
}

/** What the server learns of this step, if anything. */
export function feedbackOf(flow: Flow, event: FlowEvent, pass: Pass): Feedback | undefined {
  const { panel, whyUnsub, isConfirmUnsub } = flow;
  if (event.type === 'reason') {
    const next = advance(flow, event, pass).panel;
    // These two ask on, and tell the reason with their own answer.
    if (next === 'dislike' || next === 'gift') return undefined;
    return { whyUnsub: event.text };
  }
  if (event.type === 'accept') {
    const { text } = event;
    if (panel === 'dislike') return { whyUnsub, whatDislike: text };
    if (panel === 'story' && text) return { whyUnsub, isFurther: true, whatExp: text };
    if (panel === 'liked')
      return { whyUnsub, isFurther: true, whatLike: text, isConfirmed: isConfirmUnsub };
    if (panel === 'improvement') return { whyUnsub };
  }
  if (event.type === 'decline') {
    if (panel === 'gift' || panel === 'pause60Days') return { whyUnsub };
    if (panel === 'help' || (panel === 'areYouSure' && isStoreManaged(pass)))
      return { whyUnsub, isFurther: true, isConfirmed: true };
  }
  return undefined;
}
