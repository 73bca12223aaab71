import dayjs, { type Dayjs } from 'dayjs';

import {
  MAN,
  sameId,
  selectIsMan,
  toNumber,
  type ApplicationState,
  type Id,
  type ProfilInfo,
} from '@dmrdev/valtry';
import { isSelvane } from '@/app/constants/brand';
import { FREE_INVITATION_SELV, FREE_INVITATION_VDA } from '@/app/constants/tables';
import { NavigationService } from '@/app/navigation/navigation-service';
import { storage, type StoredKey } from '@/platform/storage';

import { findNews } from './highlights';

/** Before the first screen is known, members are taken to be among the profiles. */
export const isAmongProfiles = (screen: string) => !screen || screen === 'Search';

export const isTutorialDue = async () =>
  isAmongProfiles(NavigationService.getCurrentScreen()) &&
  (await storage.getItem('reactionTourDisplayed')) !== 'true';

interface Registration {
  dateCreate?: string;
  uuid?: Id;
  entity?: number;
}

async function readRegistration(): Promise<Registration> {
  try {
    const text = await storage.getItem('register_success_free_invitation');
    return JSON.parse(text ?? '') ?? {};
  } catch {
    // Nobody has signed up on this device.
    return {};
  }
}

/** True for the first to ask on this device. */
async function claim(key: StoredKey, time: string) {
  if (await storage.getItem(key)) return false;
  await storage.setItem(key, JSON.stringify(time));
  return true;
}

async function isRegistrationDay({ dateCreate, uuid, entity }: Registration, now: Dayjs) {
  if (!isSelvane || entity !== MAN || !dateCreate || !now.isSame(dateCreate, 'day')) return false;
  return sameId(uuid, await storage.getItem('uuid'));
}

export const getDailyInvitations = ({ statistic }: ApplicationState) =>
  toNumber(statistic.statistic.freeInvitation) ||
  (isSelvane ? FREE_INVITATION_SELV : FREE_INVITATION_VDA);

/** The invitations of the day are all there, on the day of the sign-up or once after a noon. */
export async function isFreeInvitationDue(state: ApplicationState) {
  if (toNumber(state.statistic.statistic.invitations_remain) !== getDailyInvitations(state))
    return false;

  const now = dayjs();
  const registration = await readRegistration();
  if (
    (await isRegistrationDay(registration, now)) &&
    (await claim('register_success_free_invitation_show_popup', now.format('YYYY-MM-DD HH:mm:ss')))
  )
    return true;

  const noon = now.startOf('day').hour(12);
  const { dateCreate } = registration;
  if (now.diff(noon, 'minute') < 1 || (dateCreate && dayjs(dateCreate).isAfter(noon, 'minute')))
    return false;
  // Spelt so.
  return claim('noon_free_invitatiton', noon.format());
}

export const isHighlightDue = async (state: ApplicationState) =>
  selectIsMan(state) &&
  !state.highlightInvitationModal.displayed &&
  (await findNews(state)).length > 0;

const isComplete = (answers: ProfilInfo) =>
  (['readyMarry', 'body', 'job', 'smoke'] as const).every((name) => answers[name] != null) &&
  (['hobbies', 'languages', 'characterTraits', 'interests'] as const).every(
    (name) => answers[name]?.length,
  );

const getFirstVisitKey = (uuid?: Id) => `show_evolve_first_my_profile_${uuid ?? ''}` as const;

/** An account of two days, or a first look at one's own profile, with answers missing. */
export async function isCompletionDue({ monprofil }: ApplicationState) {
  const { uuid, encourageModalShow, dateCreate, myProfilInfo } = monprofil.monprofil;
  if (await storage.getItem('showEvolve')) return false;
  if (encourageModalShow || !dateCreate || !myProfilInfo || isComplete(myProfilInfo)) return false;
  if (dayjs().diff(dateCreate, 'day') >= 2) return true;
  return (
    NavigationService.getActiveTab() === 'MyAccount' &&
    NavigationService.getCurrentScreen() === 'MyAccount' &&
    !(await storage.getItem(getFirstVisitKey(uuid)))
  );
}

/** Remembers that the member was invited to complete the profile. */
export async function noteCompletionOffer(uuid?: Id) {
  const key = getFirstVisitKey(uuid);
  const isFirstVisit =
    NavigationService.getActiveTab() === 'MyAccount' && !(await storage.getItem(key));
  if (!isFirstVisit) await storage.setItem('showEvolve', 'true');
  else if (uuid) await storage.setItem(key, key);
}
