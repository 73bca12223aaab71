import { askService, hasServices } from '../service-link';
import { storage } from '../storage';

/** The member's answer to the question about measurement. */
export interface ConsentAnswer {
  consentUuid: string;
  status: 'given' | 'not_required' | 'refused' | 'unknown';
  /** Whether the vendor with the id 755 of the advertisers' list may measure. */
  isGoogleVendor755: boolean;
  /** Only of an answer given on this device. */
  answeredAt?: string;
}

/** Shows the question; null when it was closed without an answer. */
type Ask = () => Promise<ConsentAnswer | null>;

export const allowsMeasuring = ({ status, isGoogleVendor755 }: ConsentAnswer) =>
  (status === 'given' || status === 'not_required') && isGoogleVendor755 === true;

const STORED = 'consentAnswer';

const read = async () =>
  JSON.parse((await storage.getItem(STORED)) ?? 'null') as ConsentAnswer | null;

async function keep(answer: ConsentAnswer | null) {
  if (answer) await storage.setItem(STORED, JSON.stringify(answer));
  return answer;
}

/** Asks, whatever was answered before. */
async function choose(ask: Ask) {
  const answer = await ask();
  return keep(answer && { ...answer, answeredAt: new Date().toISOString() });
}

export const consent = {
  /** Asks unless the member has answered, or a stand-in answers for them. Null is no answer. */
  async init(key: string, ask: Ask): Promise<ConsentAnswer | null> {
    if (!key) return null;
    // An answer that can't be read is asked for again.
    const kept = await read().catch(() => null);
    if (kept?.answeredAt) return kept;
    return hasServices ? keep(await askService<ConsentAnswer>('consent')) : choose(ask);
  },
  choose,
  /** No answer is no consent. */
  async isIABVendorAllowed(vendorId: number) {
    const answer = await read();
    return vendorId === 755 && answer !== null && allowsMeasuring(answer);
  },
};
