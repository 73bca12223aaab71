/*
 * Every name under which the device keeps something. Devices in the world hold these names: a
 * renamed one is lost there.
 */

/** A logout forgets what is the member's. Secrets lie in the system's secure store. */
interface Row {
  owner: 'member' | 'device';
  isSecret?: true;
}

const MEMBER: Row = { owner: 'member' };
const DEVICE: Row = { owner: 'device' };
/** Whoever reads one of these can act for the member. */
const MEMBER_SECRET: Row = { owner: 'member', isSecret: true };
const DEVICE_SECRET: Row = { owner: 'device', isSecret: true };

/** What asks for a code to an address or a phone number. */
export type CodeFlow = 'signup' | 'forgot_password' | 'edit_phone';

const ofEachFlow = <Name extends string>(name: Name, row: Row) =>
  ({
    [`${name}_signup`]: row,
    [`${name}_forgot_password`]: row,
    [`${name}_edit_phone`]: row,
  }) as Record<`${Name}_${CodeFlow}`, Row>;

const TABLE = {
  // The session
  token: MEMBER_SECRET,
  puk: MEMBER_SECRET,
  pukNew: MEMBER_SECRET,
  uuid: MEMBER,
  login: MEMBER,
  vdt: MEMBER,
  LAST_RENEW_TOKEN: MEMBER,
  lastLogin: MEMBER,
  checkonly: MEMBER,

  // The profile
  name: MEMBER,
  email: MEMBER,
  phoneNumber: MEMBER,
  entity: MEMBER,
  isHijab: MEMBER,
  thumbnail: MEMBER,
  header: MEMBER,
  country: MEMBER,
  region: MEMBER,
  city: MEMBER,
  profileScore: MEMBER,
  emailOk: MEMBER,
  requestedValidateEmail: MEMBER,
  pushOnlineMessage: MEMBER,

  // What was bought
  premium: MEMBER,
  isElite: MEMBER,
  offerId: MEMBER,
  boost: MEMBER,
  canShowSuperInvitation: MEMBER,
  paymentAmount: MEMBER,
  openPayment: MEMBER_SECRET,
  fromClickMyCriteria: MEMBER,
  isSentPaywallEngagedEvent: MEMBER,
  countryCodeGoogleAccount: DEVICE,

  // Where the member is
  latitude: MEMBER,
  longitude: MEMBER,
  lastFetchLocation: MEMBER,
  aroundMe: MEMBER,
  distance: MEMBER,
  profileDistance: MEMBER,

  // Whom the member meets
  lastLogin24: MEMBER,
  visitedProfiles: MEMBER,
  perfectMatchCount: MEMBER,
  perfectMatchNext: MEMBER,
  countDownAudioCall: MEMBER,
  last_statistic: MEMBER,
  keptInvitation: MEMBER,

  // What the member was shown
  firstLoad: MEMBER,
  showEvolve: MEMBER,
  isCriteriaAlertShow: MEMBER,
  lastFreeInvitationShow: MEMBER,
  isShowModalHighlightedInvitation: MEMBER,
  redFlagQuestionModalDisplayed: MEMBER,
  register_success_free_invitation: MEMBER,

  // What this device has shown, whoever held it
  reactionTourDisplayed: DEVICE,
  callGuideDisplay: DEVICE,
  isFilterTutorialDisplayed: DEVICE,
  incognitoTooltilDisplayed: DEVICE,
  register_success_free_invitation_show_popup: DEVICE,
  noon_free_invitatiton: DEVICE,

  // Push messages and links
  ClickPushEventData: MEMBER,
  shouldFetchMyProfile: MEMBER,
  deeplink_url: MEMBER,
  shouldReloadApp: DEVICE,
  fcmToken: DEVICE,
  devicePermissions: DEVICE,

  // Sessions that ended here without the server's knowledge
  farewells: DEVICE_SECRET,

  // What the next sign-in begins with
  last_login: DEVICE,
  last_login_phone: DEVICE,
  last_password: DEVICE_SECRET,
  rememberDevice: DEVICE_SECRET,
  rememberDeviceKey: DEVICE_SECRET,

  // Codes by SMS and e-mail. The counts stay: signing out gives no new tries.
  ...ofEachFlow('phone_number_request_time', MEMBER),
  ...ofEachFlow('request_id', MEMBER),
  ...ofEachFlow('request_date', DEVICE),
  ...ofEachFlow('number_request_date', DEVICE),
  ...ofEachFlow('time_request_sms_code', DEVICE),
  ...ofEachFlow('number_request_sms_code', DEVICE),
  type_save_forgot_password: DEVICE,
  save_data_email_sms_code: DEVICE,
  save_data_phone_sms_code: DEVICE,

  // The installation
  language: DEVICE,
  envSet: DEVICE,
  platform: DEVICE,
  app_version: DEVICE,
  forceUpdate: DEVICE,
  firstLaunched: DEVICE,
  deviceUniqueId: DEVICE,
  deviceFirstVisit: DEVICE,
  locationBlocked: DEVICE,
  reduxLoggerEnabled: DEVICE,
  allowScreenshot: DEVICE,
  allowVPN: DEVICE,
  origins: DEVICE,
  languages: DEVICE,

  // Measuring
  SEO_VRA: DEVICE,
  adjust_attribution: DEVICE,
  consentUuid: DEVICE,
  consentAnswer: DEVICE,
  remoteConfig: DEVICE,
};

/** What the first drawn frame needs lies in a store of its own, which answers without waiting. */
const SYNC_TABLE = {
  themeMode: DEVICE,
  isRestarting: DEVICE,
  toldTaps: DEVICE,
  boostPagerHeight: MEMBER,
  seenPromotion: MEMBER,
};

/** Named after the member, these never meet another one: the same member finds them again. */
type KeyOfMember = `${'blur_version' | 'show_evolve_first_my_profile'}_${string}`;

/** What the member wrote and the server hasn't taken: only their own logout forgets it. */
export type UnsentKey = `unsent_${string}`;

export type StoredKey = keyof typeof TABLE | KeyOfMember;
export type SyncKey = keyof typeof SYNC_TABLE | UnsentKey;

const namesOf = <Table extends Record<string, Row>>(table: Table, fits: (row: Row) => unknown) =>
  Object.keys(table).filter((name) => fits(table[name])) as (keyof Table & string)[];

const isMembers = ({ owner }: Row) => owner === 'member';

export const SESSION_STORAGE_KEYS = namesOf(TABLE, isMembers);
export const SYNC_SESSION_KEYS = namesOf(SYNC_TABLE, isMembers);
export const SECRET_KEYS: ReadonlySet<string> = new Set(namesOf(TABLE, ({ isSecret }) => isSecret));
