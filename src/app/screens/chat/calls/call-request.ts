/** The dialogs in which two members agree on audio calls. */
export enum EShowCallRequestModal {
  request = 'request',
  cancel = 'cancel',
  refused = 'refused',
  receive = 'receive',
  receive_first = 'receive_first',
}

/** What a member is told to wait after a refusal; the server counts. */
export const DAYS_AFTER_REFUSAL = 7;
