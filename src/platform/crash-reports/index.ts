import { sendRecord } from '../service-link';

export const crashReports = {
  /** Nothing is reported until this says yes; the answer holds for later starts, too. */
  allow: (isAllowed: boolean) => sendRecord('crash-reports', { type: 'allow', isAllowed }),
  setUserId: (userId: string) => sendRecord('crash-reports', { type: 'user', userId }),
};
