import { askService, sendRecord } from '../service-link';

export interface AttributionEvent {
  token: string;
  callbackParameters: Record<string, string>;
  callbackId?: string;
  revenue?: { amount: number; currency: string };
  /** An event with the same id counts once. */
  deduplicationId?: string;
}

/** Which advertisement brought the member. */
export interface Attribution {
  campaign?: string;
  adgroup?: string;
  creative?: string;
  network?: string;
}

export interface AttributionStart {
  appToken: string;
  environment: 'production' | 'sandbox';
  onAttribution?: (attribution: Attribution) => void;
}

const getAttribution = () => askService<Attribution>('attribution');

export const attribution = {
  async start({ onAttribution, ...settings }: AttributionStart) {
    await sendRecord('attribution', { type: 'start', ...settings });
    const known = await getAttribution();
    if (known) onAttribution?.(known);
  },
  stop() {},
  trackEvent: (event: AttributionEvent) => sendRecord('attribution', { type: 'event', ...event }),
  /** Null when nothing is known. */
  getAttribution,
  /** Android's id for advertisers; only the service's own module can read it. */
  getAdvertisingId: async (): Promise<string | null> => null,
};
