import { isAxiosError } from 'axios';

import { files as copies } from '@/platform/files';
import type { UploadFile } from '@/platform/upload';
import { ENDPOINTS } from '../core/endpoints';
import { fold, foldWith, send, type Failure } from '../core/factory';
import type { ApiResponse } from '../core/http';
import { sendOrFind } from '../core/lost-answers';
import { buildParts } from '../core/multipart';
import { getMyProfile } from '../me/requests';
import { Utilisateur } from '../members/records';
import { AuthInformation } from '../session/records';
import { beginSession, readStored } from '../core/stored-session';

/** What a new member said; the server knows further fields. */
export interface SignUpRecord {
  firstname: string;
  email: string;
  /** The member's side: 1 a man, 2 a woman. */
  gender: 1 | 2;
  language?: string;
  /** Only has the fields checked. */
  checkonly?: 0 | 1;
  [field: string]: unknown;
}

/** An answer to a check, or the account that exists already. */
export interface SignUpNotice {
  success?: unknown;
  duplicate_user?: unknown;
}

/** Opens an account and its session, unless the server only has something to say. */
export async function getRegistration(
  record: SignUpRecord,
): Promise<Utilisateur | SignUpNotice | Failure> {
  const store = beginSession();
  return send(ENDPOINTS.AUTH.SIGN_UP, { form: record, withToken: false })
    .then(async ({ CONTENT }) => {
      if (CONTENT.success || CONTENT.duplicate_user) return CONTENT as SignUpNotice;
      const { uuid, puk, token } = CONTENT.AUTH;
      if (!uuid || !puk || !token) throw new Error('The reply holds no session');
      const { email, firstname, gender, language = 'en', checkonly } = record;
      await store({
        login: firstname,
        email,
        uuid,
        premium: false,
        puk,
        token,
        entity: gender,
        LAST_RENEW_TOKEN: Date.now(),
        language: language || 'en',
        checkonly: checkonly || undefined,
      });
      const shared = { uuid, email, username: firstname, entity: gender };
      const session = { ...shared, puk, token, validityDatetime: null };
      return new Utilisateur({
        ...shared,
        id: uuid,
        premium: false,
        authInformation: Object.assign(new AuthInformation(), session),
      });
    })
    .catch(fold);
}

const WRONG_CODE = 'please_enter_valid_code';

/** Sends the code that came by SMS; `update` when an existing member changes the number. */
export async function checkSmsCodeVerify(
  code: string,
  request_id: string,
  phone: string,
  update: boolean,
  details?: object,
): Promise<ApiResponse | Failure> {
  const uuid = (await readStored('uuid')) ?? '';
  return send(ENDPOINTS.VERIFY_PHONE_NUMBER.CHECK_SMS, {
    form: { code, request_id, phone, update, uuid, details },
  })
    .then((reply) => {
      const isAnswer =
        reply.success || reply.reactivate_user || reply.duplicate_user || reply.CONTENT?.USER_EXIST;
      if (!isAnswer) throw new Error(WRONG_CODE);
      return reply;
    })
    .catch((failure) =>
      // A code that never reached the server may well be right.
      isAxiosError(failure) && !failure.response ? fold(failure) : foldWith(WRONG_CODE)(failure),
    );
}

export interface FaceCapture {
  /** The member blinked while the photos were taken. */
  isBlink?: boolean;
  files: (Omit<UploadFile, 'type'> | undefined)[];
}

/**
 * Sends the photos that show that a face is alive and the member's own. Without an answer the profile
 * tells whether they have passed.
 */
export const postLiveless = ({ isBlink = false, files }: FaceCapture) =>
  sendOrFind(
    'face',
    async () => {
      const form = await buildParts([
        ...files.map((file): [string, unknown] => [
          'files',
          file && { ...file, type: 'image/jpeg' },
        ]),
        ['is_blink', isBlink ? 1 : 0],
      ]);
      return send(ENDPOINTS.LIVELESS.FACE_VERIFY, { form });
    },
    {
      async findDone() {
        const { faceVerified } = await getMyProfile((await readStored('uuid')) ?? '');
        return faceVerified ? { success: {} } : undefined;
      },
    },
  ).finally(() => files.forEach((file) => file && copies.deleteCopy(file.uri)));
