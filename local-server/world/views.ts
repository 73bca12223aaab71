/*
 * Turns the world's records into the replies that the app reads, each time from the point of view
 * of one viewer. The card of a member serves lists and threads, and is also the core of the full
 * profile, which adds answers, the state of the contact between the two, and the viewer's own
 * rights. When viewer and member are the same, private fields are added and the contact parts left
 * out. Nothing is stored here: times, boosts and permissions are worked out anew for each reply.
 */
import { HALF_PRICE } from '../payments/price-list';
import type { ContactButtonReply, MemberReply, ProfileReply } from '../types';
import { utc } from './time';
import { admits, matchPercentage, passesAgeFilter } from './matching';
import { ageOf, hasWholePass, isPremium, isVeiled, onlineState, type Member } from './member';
import { mainPhoto, photoReply, seesBlurred } from './photos';
import { countryName, kilometres } from './places';
import { questionText } from './questions';
import { InvitationStatus, type Invitation, type Thread } from './records';
import type { World } from './world';

/** One member as another sees them, in lists and threads. */
export function memberReply(world: World, member: Member, viewer: Member): MemberReply {
  const photo = mainPhoto(member);
  const blurred = seesBlurred(world, member, viewer);
  const picture = photo ? photoReply(photo, blurred) : null;
  // Without a boost the end counts as 0, which is long past.
  const boosted = (member.boostUntil?.getTime() ?? 0) > Date.now();
  // Country and question texts are in the viewer's language, not the member's. The minutes left of
  // a boost are rounded up, so 90 seconds read as 2. Birthdays compare month and day in universal
  // time.
  return {
    uuid: member.uuid,
    name: member.name,
    entity: member.entity,
    age: ageOf(member),
    city: member.city.name,
    country: countryName(member.city.country, viewer.language),
    country_code: member.city.country,
    geoid: member.city.id,
    region: member.city.region,
    distance: Math.round(kilometres(member.city, viewer.city)),
    online: onlineState(member),
    last_connection: utc(member.lastSeen),
    thumbnail: picture?.thumbnail ?? '',
    ...(member.photoPrivate && picture && { thumbnail_blur: picture.thumb_blurred }),
    primary_photo: picture,
    origin: member.me.origin,
    religious: member.me.religious,
    is_hijab: isVeiled(member) ? 1 : 0,
    is_active: member.active,
    is_birthday: member.birthdate.slice(5) === utc(new Date()).slice(5, 10),
    score: completeness(member),
    email_ok: member.emailConfirmed,
    summary: member.summary,
    photo_private: member.photoPrivate ? 1 : 0,
    photo_private_pixel_blur: member.photoPrivate ? 1 : 0,
    boost: boosted ? 1 : 0,
    boost_remain: boosted
      ? Math.ceil(((member.boostUntil as Date).getTime() - Date.now()) / 60_000)
      : 0,
    isPremium: isPremium(member),
    isElite: hasWholePass(member),
    profile_answers: member.profileAnswers.map(({ questionId, content }) => ({
      question_id: questionId,
      question_sentence: questionText(questionId, viewer.language),
      content,
    })),
    matchPercentage: matchPercentage(viewer, member),
  };
}

/** What only the member may read of their own account. */
function ownFields(world: World, member: Member) {
  const photo = mainPhoto(member);
  // Order matters: `account` overwrites fields of the same name above it, and the two verification
  // switches overwrite `account`. The criteria score gives 5 points for each wish, so 12 wishes
  // make 60, and from 20 on it stays at 100.
  return {
    birthdate: member.birthdate,
    first_name: member.firstName,
    login: member.email,
    thumbnail_clean: photo ? photoReply(photo, false).thumbnail : '',
    email: member.email,
    phone_number: member.phone,
    latitude: member.city.latitude,
    longitude: member.city.longitude,
    date_create: utc(member.createdAt),
    signup_country: member.city.country,
    // Who came by a social account has no password.
    signup_by: member.password ? '' : (member.connectBy ?? ''),
    display_update_firstname: true,
    measurement_system: null,
    criteria_score: Math.min(100, 5 * Object.keys(member.you).length),
    summary_detect_language: member.language,
    ...(member.premium && { next_rebill_date: utc(world.books.periodOf(member).end) }),
    ...member.account,
    ...(world.isOn(member, 'mustVerify') && { require_validate_by: 'email' }),
    ...(world.isOn(member, 'mustVerifyPhone') && { require_validate_by: 'phone' }),
  };
}

export function profileReply(world: World, member: Member, viewer: Member): ProfileReply {
  const isOwn = member.uuid === viewer.uuid;
  // `summary_tmp` is split off so that others don't receive it; the member's own profile gets `me`
  // whole.
  const { summary_tmp, ...publicAnswers } = member.me;
  const invitation = isOwn ? undefined : world.invitationBetween(viewer.uuid, member.uuid);
  const onlyPicture = member.onlyPicture ? 1 : 0;
  const user = { ...memberReply(world, member, viewer), onlyPicture };
  // `IS_BLOCKED` tells what the viewer did, `IN_BLACK` what the member did to the viewer. Swapping
  // the two ids would tell each side the wrong story.
  return {
    CONTENT: {
      USER: isOwn ? { ...user, ...ownFields(world, member) } : user,
      PROFIL: {
        me: { ...(isOwn ? member.me : publicAnswers), summary: member.summary },
        you: member.you,
      },
      ...(!isOwn && { MESSAGEBUTTON: contactButton(world, member, viewer, invitation) }),
      ...(invitation && { CONTACTREQUEST: contactRequest(invitation, member) }),
      VISIBILITY: visibility(world, member, viewer),
      ...(isOwn && { PAYS_FILTER: member.countryFilter }),
      IS_BLOCKED: world.hasBlocked(viewer.uuid, member.uuid),
      IN_BLACK:
        world.hasBlocked(member.uuid, viewer.uuid) || world.hasEnded(member.uuid, viewer.uuid),
      MATCH_AGE_CRITERIA: isOwn || passesAgeFilter(viewer, member),
      MATCH_CRITERIA_PERCENTAGE: isOwn ? 0 : matchPercentage(viewer, member),
    },
  };
}

/** 1 when nothing in the conversation waits for this reader. */
export const hasRead = (thread: Thread | undefined, reader: number) =>
  thread?.messages.some((message) => message.to === reader && !message.isRead) ? 0 : 1;

function contactButton(
  world: World,
  member: Member,
  viewer: Member,
  invitation: Invitation | undefined,
): ContactButtonReply {
  // Without a thread the id is 0 and both read flags are 1, since nothing waits.
  const thread = world.threadBetween(viewer.uuid, member.uuid);
  const state = {
    thread_id: thread?.id ?? 0,
    threadIsRead: hasRead(thread, viewer.uuid),
    threadIsReadByRecipient: hasRead(thread, member.uuid),
  } as const;
  // Comes before the check for an invitation: an existing thread allows writing even if the
  // invitation is still pending.
  if (thread || invitation?.status === InvitationStatus.accepted) {
    return { action: 3, text: 'write_message', type: 'message', ...state };
  }
  // Pending and refused invitations both end here, so a refusal looks the same on the button as no
  // answer yet.
  if (invitation) {
    const isMine = invitation.from === viewer.uuid;
    return { action: isMine ? 0 : 2, text: 'invitation_sent', type: 'request', ...state };
  }
  // For a viewer of another entity the spread adds nothing: `action` is then missing, not 0,
  // because 0 stands for an invitation that the viewer sent.
  const mayInvite = viewer.entity === 1 && { action: 1 as const };
  return { ...mayInvite, text: 'send_invitation', type: 'request', ...state };
}

/** The app reads "accepted" on a man's profile and "ignore" on a woman's as: the two may write. */
function contactRequest(invitation: Invitation, member: Member) {
  const isAccepted = invitation.status === InvitationStatus.accepted;
  const accepted = member.entity === 1 ? 'accepted' : 'ignore';
  return {
    id: invitation.id,
    message: invitation.message,
    datecreated: utc(invitation.createdAt),
    requested: isAccepted ? accepted : 'not-allow',
  };
}

/**
 * Mostly the viewer's own rights and remaining counts; the member matters only for inviting,
 * reacting and the verified face.
 */
function visibility(world: World, member: Member, viewer: Member) {
  const isApart = world.areApart(viewer.uuid, member.uuid);
  const isIncognito = (viewer.incognitoUntil?.getTime() ?? 0) > Date.now();
  const hasPromotion = world.isOn(viewer, 'promotion');
  // `??` keeps a count of 0 second chances as 0; only a count that was never set falls back to a
  // million with a pass, or to none without.
  return {
    smile: true,
    can_invitation: !isApart && admits(member, viewer),
    reaction_fettle: isApart || member.entity === viewer.entity ? 'invisible' : 'visible',
    edit_email: true,
    edit_password: true,
    edit_phone: true,
    connect_by: viewer.connectBy ?? 'email',
    mandatory_photo: world.isOn(viewer, 'mandatoryPhoto') && !mainPhoto(viewer),
    can_advance_search: true,
    visit_profile_remain: world.visitsLeft(viewer),
    back_profiles_remain: viewer.secondChancesLeft ?? (viewer.premium ? 1_000_000 : 0),
    super_invitation_remain: viewer.superInvitationsLeft,
    boost_number_remain: viewer.boostsLeft,
    edit_incognito: viewer.premium || Boolean(viewer.incognitoMonths),
    incognito_enable: isIncognito,
    incognito_use: isIncognito ? 1 : 0,
    incognito_expired_date: viewer.incognitoUntil ? dayFirst(viewer.incognitoUntil) : '',
    no_boost_profile: viewer.boostsLeft === 0,
    face_verified: member.faceVerified,
    country_filter_size: 'M',
    revert_profiles: world.formerConnections(viewer.uuid),
    ...(hasPromotion && {
      has_android_promo: HALF_PRICE.id,
      android_promo_starttime: utc(world.promotionStart),
      day_android_promo_display: 1,
    }),
  };
}

/**
 * Turns YYYY-MM-DD into DD-MM-YYYY, by the day in universal time.
 */
const dayFirst = (date: Date) => utc(date).slice(0, 10).split('-').reverse().join('-');

/**
 * Each question listed here weighs the same, so adding one lowers the score of members who haven't
 * answered it.
 */
const counted = ['tall', 'body', 'degree', 'job', 'marital', 'hobbies', 'languages', 'origin'];

/** How full a profile is, as a fraction of 1. */
function completeness(member: Member): number {
  const answered = counted.filter((question) => member.me[question] !== undefined).length;
  // Four equal quarters. With 6 of 8 questions, a summary, a photo and one of three answers, they
  // are 0.75, 1, 1 and 0.33, which gives 0.77.
  const parts = [
    answered / counted.length,
    member.summary ? 1 : 0,
    mainPhoto(member) ? 1 : 0,
    Math.min(1, member.profileAnswers.length / 3),
  ];
  return Math.round((100 * parts.reduce((sum, part) => sum + part, 0)) / parts.length) / 100;
}
