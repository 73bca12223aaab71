import { isOn, type Amount } from '../helpers/received';
import { buildList } from '../core/build-list';
import type { Id } from '../core/state/ids';
import {
  amount,
  count,
  flag,
  id,
  isOne,
  number,
  or,
  raw,
  readFields,
  text,
  whenSet,
  yes,
  type FieldsOf,
  type Json,
} from '../helpers/fields';
import { WOMAN } from '../helpers/sides';
import { convertTimeLocale } from '../helpers/time';
import { buildPictureFromJson } from './pictures';

export interface ProfileAnswer {
  question_id: number;
  question_sentence: string;
  content: string;
}

/** 0 kilometres, 1 miles, null as long as the member hasn't chosen. */
type MeasurementChoice = 0 | 1 | null;

/** One member, as every reply describes them. */
export const userFields = {
  uuid: id('uuid'),
  id: id('uuid'),
  name: text('name'),
  username: text('name'),
  login: text('login'),
  firstName: text('first_name'),
  /** 1 a man, 2 a woman. */
  entity: number('entity'),
  age: amount('age'),
  birthdate: text('birthdate'),
  isBirthday: ({ is_birthday }: Json) => String(is_birthday) === 'true',
  isHijab: ({ entity, is_hijab }: Json) => Number(entity) === WOMAN && isOn(is_hijab),
  summary: text('summary'),
  summaryDetectLanguage: text('summary_detect_language'),
  profileAnswers: ({ profile_answers: answers }: Json) =>
    buildList(
      'answers',
      (Array.isArray(answers) ? answers : []) as ProfileAnswer[],
      (answer) => answer,
      ({ question_id }) => question_id,
    ),
  header: text('header'),
  /** The raw answer ids. */
  origin: raw<Id | Id[]>('origin'),
  religious: id('religious'),
  /** How complete the profile is, from 0 to 1. */
  score: number('score'),
  criteriaScore: count('criteria_score'),

  city: text('city'),
  region: text('region'),
  country: text('country'),
  countryCode: text('country_code'),
  isBelgianUser: ({ country_code }: Json) => String(country_code).toLowerCase() === 'be',
  geoId: ({ geoId, geoid }: Json) => (geoId || geoid) as Id | undefined,
  latitude: amount('latitude'),
  longitude: amount('longitude'),
  distance: amount('distance'),
  signupCountry: text('signup_country'),
  measurementSystem: ({ measurement_system: choice }: Json) =>
    (choice == null ? choice : Number(choice)) as MeasurementChoice | undefined,

  /** 0 offline, 1 online, 2 a short while ago. */
  online: number('online'),
  lastConnection: text('last_connection'),
  fresh: flag('fresh'),
  dateCreate: ({ date_create }: Json) => convertTimeLocale(date_create),
  isReactivated: yes('is_reactivated'),
  isActive: yes('is_active'),
  /** Above 0 the member has gone into hiding. */
  vanish: ({ vanish }: Json) => (vanish ? Number(vanish) : null),
  /** "IGNORE": no message or block action is offered. */
  link: text('link'),

  thumbnail: text('thumbnail'),
  thumbnailBlurred: whenSet<string>('thumbnail_blur'),
  thumbnailCleaned: whenSet<string>('thumbnail_clean'),
  primaryPhoto: ({ primary_photo }: Json) =>
    primary_photo ? buildPictureFromJson(primary_photo) : undefined,
  pictures: raw<unknown>('pictures'),
  onlyPicture: flag('onlyPicture'),
  /** Where it isn't told it is unknown, which is something else than no. */
  photoPrivate: ({ photo_private }: Json) =>
    photo_private == null ? undefined : Number(photo_private) === 1,
  photoPrivatePixelBlur: isOne('photo_private_pixel_blur'),

  email: text('email'),
  emailOk: yes('email_ok'),
  phoneNumber: text('phone_number'),
  /** Set as long as the account has to be verified that way. */
  requireValidateBy: raw<'email' | 'phone'>('require_validate_by'),
  connectBy: or('connect_by', ''),
  fbNickname: or('fb_nickname', ''),
  signupBy: text('signup_by'),
  displayUpdateFirstname: yes('display_update_firstname'),
  chaperonEmail: or('chaperon_email', ''),
  hasChaperonEmail: yes('has_chaperon_email'),
  notifyFriendHasRegistered: isOne('notify_friend_has_registered'),
  unshareContactList: yes('unshare_contact_list'),
  encourageModalShow: ({ encourage_modal_show }: Json) => Number(encourage_modal_show) === 1,

  premium: flag('isPremium'),
  /** Of a woman null is a no, like false; where it isn't told, it is a yes. */
  isElite: (json: Json) => (json.isElite === null ? null : flag('isElite')(json)),
  paywallEngaged: yes('paywall_engaged'),
  nextRebillDate: text('next_rebill_date'),
  lastSubscriptionDate: or('last_subscription_date', ''),
  /** 1 while a boost of the profile is running. */
  boost: number('boost'),
  boostRemain: amount('boost_remain'),
  boostDate: text('boost_date'),
  incognitoDate: text('incognito_date'),
  superInvitationDate: text('super_invitation_date'),
  backButtonDate: text('back_button_date'),
  allowDisplayBrands: flag('allow_display_brands'),

  abId: id('ab_id'),
  typeabId: id('typeab_id'),
  abMethodId: id('ab_method'),
};

/** The part of a member that lists, threads and notifications tell; the rest stays open. */
const BRIEF = [
  'uuid',
  'id',
  'name',
  'username',
  'entity',
  'age',
  'birthdate',
  'isHijab',
  'origin',
  'religious',
  'summary',
  'score',
  'boost',
  'fresh',
  'link',
  'online',
  'lastConnection',
  'city',
  'region',
  'country',
  'geoId',
  'latitude',
  'longitude',
  'distance',
  'header',
  'thumbnail',
  'primaryPhoto',
  'pictures',
  'onlyPicture',
  'photoPrivate',
] as const satisfies (keyof typeof userFields)[];

export const readBrief = (json: object): Partial<FieldsOf<typeof userFields>> =>
  readFields(userFields, json, BRIEF);

/** What the signed-in member may do, and what is left of the paid extras. */
export const visibilityFields = {
  visibleSmile: flag('smile'),
  canInvitation: flag('can_invitation'),
  noBoostProfile: flag('no_boost_profile'),
  editEmail: flag('edit_email'),
  editPassword: flag('edit_password'),
  editPhone: flag('edit_phone'),
  hasAndroidPromo: or<boolean | string | null>('has_android_promo', null),
  androidPromoStarttime: or('android_promo_starttime', ''),
  androidPromoDisplayDay: count('day_android_promo_display'),
  canUnsubPromo: yes('can_unsub_promo'),
  unsubPromoPrice: text('unsub_promo_price'),
  unsubPromoBasePrice: text('unsub_promo_base_price'),
  mandatoryPhoto: yes('mandatory_photo'),
  canAdvanceSearch: flag('can_advance_search'),
  visitProfileRemain: amount('visit_profile_remain'),
  backProfileRemain: count('back_profiles_remain'),
  superInvitationRemain: count('super_invitation_remain'),
  canEditIncognito: yes('edit_incognito'),
  incognitoEnable: yes('incognito_enable'),
  boostNumberRemain: count('boost_number_remain'),
  incognitoUse: count('incognito_use'),
  /** DD-MM-YYYY */
  incognitoExpiredDate: or('incognito_expired_date', ''),
  faceVerified: flag('face_verified'),
  /** Members whose real-time messages are ignored. */
  revertProfiles: raw<Id[]>('revert_profiles'),
  connectBy: or('connect_by', ''),
  /** Size class of the member's country: XS, S, M or L. */
  countryFilterSize: text('country_filter_size'),
  /** Reactions are offered unless this is missing, "invisible" or "disabled". */
  reactionFettle: text('reaction_fettle'),
};

const unlessAbsent =
  <Value>(key: string, fallback: Value) =>
  (json: Json) =>
    (json[key] === undefined ? fallback : json[key]) as Value;

const yesOrNull = (key: string) => (json: Json) => (json[key] === null ? null : isOn(json[key]));

export interface CountryFilter {
  pays: string[];
  /** 1 or 0. */
  enable: unknown;
}

/** How the viewed member and the signed-in one stand to each other. */
export const relationFields = {
  countryFilter: whenSet<CountryFilter>('PAYS_FILTER'),
  matchAgeCriteria: ({ MATCH_AGE_CRITERIA }: Json) => isOn(MATCH_AGE_CRITERIA ?? true),
  isBlocked: yesOrNull('IS_BLOCKED'),
  matchCriteriaPercentage: unlessAbsent<Amount | null>('MATCH_CRITERIA_PERCENTAGE', 0),
  matchedCriteria: unlessAbsent<unknown>('MATCHED_CRITERIA', null),
  inBlackList: yesOrNull('IN_BLACK'),
};

export type ServerFields = FieldsOf<typeof userFields> &
  FieldsOf<typeof visibilityFields> &
  FieldsOf<typeof relationFields>;
