/** The dialogs in which two members agree on audio calls. */
export enum EShowCallRequestModal {
  request = 'request',
  cancel = 'cancel',
  refused = 'refused',
  receive = 'receive',
  receive_first = 'receive_first',
}
