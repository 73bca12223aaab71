import { ENDPOINTS } from '../core/endpoints';
import { fold, rejectResponse, send, type Failure, type Id } from '../core/factory';
import type { ApiResponse } from '../core/http';
import type { Profession } from '../members/answers';
import { buildProfilFromJson, type Utilisateur } from '../members/records';
import { readStoredLists } from '../places/stored-lists';
import { openSessionStore } from '../core/stored-session';
import type { ProfileUpdate } from './actions';

/** Of two loads that are under way only the later one is for the device. */
let lastLoad = 0;

/** My profile as the server has it; the device keeps the parts that it needs without asking. */
export async function getMyProfile(uuid: Id, forcepromo = false): Promise<Utilisateur> {
  const store = openSessionStore();
  const load = ++lastLoad;
  const data = await send(ENDPOINTS.PROFIL.PROFIL_V4, {
    path: { uuid },
    query: { timeStamp: Date.now(), forcepromo, v: 2 },
  }).catch(rejectResponse);
  const profile = buildProfilFromJson({ data }, await readStoredLists());
  if (load !== lastLoad) return profile;
  await store({
    header: profile.header || undefined,
    thumbnail: profile.thumbnail ?? '',
    uuid: profile.uuid || undefined,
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
  return profile;
}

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
  return send(ENDPOINTS.PROFIL.UPDATE_PROFIL_V4, { path: { uuid }, form: update })
    .then(async (data) => {
      const utilisateur = buildProfilFromJson({ data }, await readStoredLists());
      await store(readSharedKeys(utilisateur));
      return { utilisateur, success: data.success };
    })
    .catch(fold);
}

/** The same in one argument, for the screens' own mutations. */
export const updateMyProfile = ({ uuid, params }: { uuid: Id; params: ProfileUpdate }) =>
  updateMyProfil(uuid, params);

export const updateFirstname = (firstname: string) =>
  send(ENDPOINTS.PROFIL.UPDATE_FIRSTNAME, { form: { firstname } }).catch(fold);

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
