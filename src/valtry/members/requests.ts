import { buildList } from '../core/build-list';
import { ENDPOINTS } from '../core/endpoints';
import { fold, foldMessages, send, withoutEmpty } from '../core/factory';
import { sendOrFind } from '../core/lost-answers';
import { openSessionStore, readStored } from '../core/stored-session';
import { sameId, type Id } from '../core/state/ids';
import { getMyProfile } from '../me/requests';
import { foldText, SAVED } from '../me/saved-changes';
import { readStoredLists } from '../places/stored-lists';
import type { ProfileQuery, ProfileQuestion } from './actions';
import { buildPictureFromJson, type Picture } from './pictures';
import { buildProfilFromJson, type ProfileAnswer, type Utilisateur } from './records';

/** Another member's whole profile; null when the server has nothing to say. */
export async function getProfil({
  uuid,
  source,
  isBack = false,
  preload,
}: ProfileQuery): Promise<Utilisateur | null> {
  const lists = await readStoredLists();
  const data = await send(ENDPOINTS.PROFIL.PROFIL_V4, {
    path: { uuid },
    query: {
      timeStamp: Date.now(),
      is_back: isBack,
      v: 2,
      ...withoutEmpty({ source, preload }),
    },
  });
  return data ? buildProfilFromJson({ data }, lists) : null;
}

/** A member's photos. One's own also bring the thumbnail that the device keeps up to date. */
export async function getProfilMedias(uuid: Id): Promise<Picture[]> {
  const store = openSessionStore();
  const { CONTENT } = await send(ENDPOINTS.PROFIL.MEDIAS, {
    path: { uuid },
    query: { show_refused: true, timeStamp: Date.now() },
  });
  const pictures = buildList('photos', CONTENT.PICTURES, buildPictureFromJson, ({ url }) => url);
  const approved = pictures.find(({ state }) => state === 'APPROVED');
  if (approved && sameId(await readStored('uuid'), uuid)) {
    await store({ thumbnail: approved.thumbnail });
  }
  return pictures;
}

type Answer = Pick<ProfileAnswer, 'question_id' | 'content'>;
const listAnswers = (answers: Answer[] = []) =>
  answers
    .map(({ question_id, content }) => `${question_id} ${foldText(String(content))}`)
    .join('\n');

/** Sends the member's whole list of answers to the profile questions. */
export const postProfileAnswer = (answers: Answer[]) =>
  sendOrFind(
    'answers',
    () => send(ENDPOINTS.PROFIL.PROFILE_QUESTION_ANSWER.PROFILE_ANSWER, { json: { answers } }),
    {
      async findDone() {
        const { profileAnswers } = await getMyProfile((await readStored('uuid')) ?? '');
        return listAnswers(profileAnswers) === listAnswers(answers) ? SAVED : undefined;
      },
    },
  );

export const getListProfilQuestion = () =>
  send<ProfileQuestion[]>(ENDPOINTS.PROFIL.PROFILE_QUESTION_ANSWER.LIST_PROFILE_QUESTION)
    .then((questions) =>
      buildList(
        'questions',
        questions,
        (question) => question,
        ({ id, sentence }) => id && sentence,
      ),
    )
    .catch(foldMessages);

export const reportProfileContent = (user_id: Id, question_id: Id) =>
  send(ENDPOINTS.PROFIL.REPORT_CONTENT, { about: user_id, form: { user_id, question_id } }).catch(
    fold,
  );

/** Tells the server that the profile was looked at. */
export const updateVisit = (uuid: Id, source?: string) =>
  send(ENDPOINTS.PROFIL.VISIT, { path: { uuid }, query: withoutEmpty({ source }) }).catch(fold);
