import { askService } from '../service-link';
import { storage } from '../storage';

/** The member's answer to the question about measurement. */
export interface ConsentAnswer {
  consentUuid: string;
  status: 'given' | 'not_required' | 'refused' | 'unknown';
  /** Whether the vendor with the id 755 of the advertisers' list may measure. */
  isGoogleVendor755: boolean;
}

export const allowsMeasuring = ({ status, isGoogleVendor755 }: ConsentAnswer) =>
  (status === 'given' || status === 'not_required') && isGoogleVendor755 === true;

const STORED = 'consentAnswer';

export const consent = {
  /** Null when this build has no consent service. */
  async init(key: string): Promise<ConsentAnswer | null> {
    const answer = key ? await askService<ConsentAnswer>('consent') : null;
    if (answer) await storage.setItem(STORED, JSON.stringify(answer));
    return answer;
  },
  /** No answer is no consent. */
  async isIABVendorAllowed(vendorId: number) {
    const answer = JSON.parse((await storage.getItem(STORED)) ?? 'null') as ConsentAnswer | null;
    return vendorId === 755 && answer !== null && allowsMeasuring(answer);
  },
};
