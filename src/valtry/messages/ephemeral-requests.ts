import { ENDPOINTS } from '../core/endpoints';
import { exchange, fold, send } from '../core/factory';
import { buildParts } from '../core/multipart';
import type { Id } from '../core/state/ids';
import { foldSending } from './send-requests';

const { EPHEMERAL, REPORTS } = ENDPOINTS;

/** A view-once picture as an address to display; nothing of it is kept on the device. */
export async function getEphemeralPicture(id: Id): Promise<string> {
  const { data, headers } = await exchange(EPHEMERAL.GET_PICTURE, {
    path: { id },
    query: { type: 'big' },
    responseType: 'arraybuffer',
  });
  const characters = Array.from(new Uint8Array(data), (byte) => String.fromCharCode(byte));
  return `data:${headers['content-type']};base64,${btoa(characters.join(''))}`;
}

export interface PictureReport {
  id_from: Id;
  id_to: Id;
  id_thread: Id;
  id_ephemeral?: Id;
}

export const reportPicture = (report: PictureReport) =>
  buildParts(Object.entries(report))
    .then((form) => send(REPORTS.PICTURE_MESSAGE, { form }))
    .catch(fold);

export const getEphemeralCanSend = () => send(EPHEMERAL.CAN_SEND);

/** Tells that a picture was photographed off the screen while it was shown. */
export const takenScreenshot = (uuid: Id) =>
  send(EPHEMERAL.TAKE_SCREENSHOT, {
    about: uuid,
    form: { screen_timestamp: Math.floor(Date.now() / 1000), uuid },
  }).catch(foldSending);

interface HeldBackPicture {
  id_to: Id;
  msg_uuid: string;
  cancel?: boolean;
}

/** Sends a picture that the receiver's settings hold back, or takes it back. */
export const confirmSendPicture = ({ id_to, msg_uuid, cancel }: HeldBackPicture) =>
  send(EPHEMERAL.CONFIRM_SEND_PICTURE, {
    path: { id_to, msg_uuid },
    form: { cancel: cancel ? 1 : undefined },
  }).catch(fold);

export const ignorePicture = (message: { uuid: Id; msg_uuid: string }) =>
  send(EPHEMERAL.IGNORE_PICTURE, { path: message }).catch(fold);
