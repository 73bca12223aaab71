import { ENDPOINTS } from '../core/endpoints';
import { fold, rejectResponse, send, type Failure } from '../core/factory';
import type { ApiResponse } from '../core/http';
import { sendOrFind } from '../core/lost-answers';
import type { Profession } from '../members/answers';
import { buildProfilFromJson, type Utilisateur } from '../members/records';
import { readStoredLists } from '../places/stored-lists';
import { openSessionStore, readStored } from '../core/stored-session';
import type { Id } from '../core/state/ids';
import type { ProfileUpdate } from './actions';
import { holdsChanges, SAVED } from './saved-changes';

/** Of two loads that are under way only the later one is for the device. */
let lastLoad = 0;

/** The profile, and the reply's sections that it was built from. */
async function loadMyProfile(uuid: Id, forcepromo = false) {
  const store = openSessionStore();
  const load = ++lastLoad;
  const data = await send(ENDPOINTS.PROFIL.PROFIL_V4, {
    path: { uuid },
    query: { timeStamp: Date.now(), forcepromo, v: 2 },
  }).catch(rejectResponse);
  const profile = buildProfilFromJson({ data }, await readStoredLists());
  const loaded = { profile, content: data.CONTENT };
  if (load !== lastLoad) return loaded;
  await store({
    header: profile.header || undefined,
    thumbnail: profile.thumbnail ?? '',
    login: profile.name,
    name: profile.name,
    ...readSharedKeys(profile),
    boost: profile.boost,
    emailOk: Boolean(profile.emailOk),
    city: profile.city ?? '',
    region: profile.region ?? '',
    phoneNumber: profile.phoneNumber ?? '',
    premium: Boolean(profile.premium),
    isElite: Boolean(profile.isElite),
    requestedValidateEmail: profile.emailOk ? null : undefined,
    canShowSuperInvitation: profile.superInvitationRemain ? true : undefined,
  });
  return loaded;
}

/** My profile as the server has it; the device keeps the parts that it needs without asking. */
export const getMyProfile = async (uuid: Id, forcepromo = false): Promise<Utilisateur> =>
  (await loadMyProfile(uuid, forcepromo)).profile;

const readSharedKeys = (profile: Utilisateur) => ({
  profileScore: profile.score,
  country: profile.country ?? '',
  isHijab: Boolean(profile.isHijab),
});

export interface UpdatedProfile {
  utilisateur: Utilisateur;
  success?: ApiResponse['success'];
}

export async function updateMyProfil(
  uuid: Id,
  update: ProfileUpdate,
): Promise<UpdatedProfile | Failure> {
  const store = openSessionStore();
  const findDone = () => findUpdate(uuid, update);
  const isExtra = EXTRAS.some((name) => name in (update.account ?? {}));
  const save = async (): Promise<UpdatedProfile> => {
    const running = isExtra && (await findDone());
    if (running) return running;
    const data = await send(ENDPOINTS.PROFIL.UPDATE_PROFIL_V4, { path: { uuid }, form: update });
    const utilisateur = buildProfilFromJson({ data }, await readStoredLists());
    await store(readSharedKeys(utilisateur));
    return { utilisateur, success: data.success };
  };
  return sendOrFind('profile', save, { findDone, refusesDone: isExtra });
}

/** They are sold: one that runs already, also by another device, isn't turned on again. */
const EXTRAS = ['mise_avant', 'incognito_enable'];

/** The reply to an update that nobody answered, if the profile holds it by now. */
async function findUpdate(uuid: Id, update: ProfileUpdate): Promise<UpdatedProfile | undefined> {
  const { profile: utilisateur, content } = await loadMyProfile(uuid);
  return holdsChanges(content, update) ? { utilisateur, ...SAVED } : undefined;
}

/** The same in one argument, for the screens' own mutations. */
export const updateMyProfile = ({ uuid, params }: { uuid: Id; params: ProfileUpdate }) =>
  updateMyProfil(uuid, params);

/** A name can be changed only once, so a change that is refused may have been this one. */
export const updateFirstname = (firstname: string): Promise<ApiResponse | Failure> =>
  sendOrFind('first name', () => send(ENDPOINTS.PROFIL.UPDATE_FIRSTNAME, { form: { firstname } }), {
    refusesDone: true,
    async findDone() {
      const { name } = await getMyProfile((await readStored('uuid')) ?? '');
      return name === firstname ? {} : undefined;
    },
  });

/** Asks for the mail that confirms the member's address. */
export async function sendMailValidation() {
  const store = openSessionStore();
  return send(ENDPOINTS.PROFIL.EMAIL_VALIDATION, { json: {} })
    .then(async (reply) => {
      if (!reply.errors) await store({ requestedValidateEmail: true });
      return reply;
    })
    .catch(fold);
}

/** Professions that match a text. */
export const getProfessions = (search: string) =>
  send<Profession[]>(ENDPOINTS.PROFESSION.GET_PROFESSIONS, { query: { search } });

/** Adds a profession that the list lacks. */
export const postProfession = (profession: { name: string }) =>
  send<{ message?: string; profession?: Profession }>(ENDPOINTS.PROFESSION.GET_PROFESSIONS, {
    method: 'post',
    form: profession,
  });
