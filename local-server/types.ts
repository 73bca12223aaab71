/** What the server answers, in the words of the wire. Shared with the tests. */

export interface FraudReply {
  /**
   * The type allows no false: a reply without fraud simply lacks the field, as SessionReply does,
   * so its presence tells the two apart.
   */
  CONTENT: { fraud: true };
}

export interface SessionReply {
  CONTENT: {
    token: string;
    /**
     * Belongs together with the token. REST requests carry both as headers, and the chat password
     * is the two joined by a comma, puk first.
     */
    puk: string;
    validityDatetime: string;
    connect_by_pseudo: boolean;
    showUpdateApp: boolean;
    showRating: boolean;
    comeback_from: string;
    shouldUpdateDevice?: boolean;
    I18N: { activeLanguage: string };
    USER: {
      /**
       * Also the member's address on the chat server, as in uuid@localhost.
       */
      uuid: number;
      login: string;
      email: string;
      entity: 1 | 2;
      phone_number: string;
      last_login: string;
      push_online_message: 0 | 1;
      online: 0 | 1 | 2;
      roles: string[];
    };
  };
}

export interface CountryReply {
  id: string;
  name: string;
  zipFormat: string;
  zipRegex: string;
  phonePrefix: string;
  flag_url: string;
  flag_url_2x: string;
  flag_url_circle: string;
}

export interface CountriesReply {
  /**
   * All three groups are required, so a group without countries still has to come with an empty
   * list.
   */
  CONTENT: Record<'HERE' | 'NEIGHBOUR' | 'ALL', { countries: CountryReply[] }>;
}

/** An origin or a spoken language. */
export interface ListedPlace {
  id: number;
  code: string;
  country_code: string;
  default_name: string;
  flag_url: string;
  highlight_countries: string[];
}

export interface PhotoReply {
  id: number;
  url: string;
  thumbnail: string;
  state: 'DEFAULT' | 'APPROVED' | 'REFUSED';
  crop_region: { ow: number; oh: number; x: number; y: number; w: number; h: number };
  is_blurred: 0 | 1;
  origin_blurred: string;
  thumb_blurred: string;
}

/** A member as lists, threads and invitations show them. */
export interface MemberReply {
  uuid: number;
  name: string;
  entity: 1 | 2;
  age: number;
  city: string;
  country: string;
  country_code: string;
  distance: number;
  online: 0 | 1 | 2;
  last_connection: string;
  /**
   * Depends on who asks: for a member with private photos, others get the address of a blurred
   * picture and she herself that of the clear one.
   */
  thumbnail: string;
  /**
   * Null has to be handled before its fields are read.
   */
  primary_photo: PhotoReply | null;
  origin: unknown;
  is_hijab: 0 | 1;
  is_active: boolean;
  is_birthday: boolean;
  score: number;
  email_ok: boolean;
  summary: string;
  photo_private: 0 | 1;
  boost: 0 | 1;
  isPremium: boolean;
  isElite: boolean;
  profile_answers: { question_id: number; question_sentence: string; content: string }[];
  matchPercentage: number;
  /**
   * Lets further fields through as unknown. The price is that a misspelt name isn't reported as
   * missing; it just reads as unknown.
   */
  [more: string]: unknown;
}

export interface UsersReply {
  CONTENT: {
    USERS: (MemberReply & { list_by?: string })[];
    COUNT: number;
    VISIBILITY: { no_boost_profile: boolean };
    /** Seconds since 1970: when the perfect match is drawn again. */
    NEXT_TIME?: number;
  };
}

/** 0 own invitation pending, 1 may invite, 2 invitation received, 3 connected. */
export interface ContactButtonReply {
  action?: 0 | 1 | 2 | 3;
  text: string;
  type: string;
  thread_id: number;
  threadIsRead: 0 | 1;
  threadIsReadByRecipient: 0 | 1;
}

export interface ProfileReply {
  CONTENT: {
    USER: MemberReply;
    /**
     * The values differ in shape by field, hence unknown: a height comes as { actual: 181 },
     * hobbies as a list of numbers and the summary as plain text.
     */
    PROFIL: { me: Record<string, unknown>; you: Record<string, unknown> };
    MESSAGEBUTTON?: ContactButtonReply;
    CONTACTREQUEST?: { id: number; message: string; datecreated: string; requested: string };
    /**
     * Holds values of several kinds, among them connect_by, such as "phone", and revert_profiles,
     * the uuids of members who ended the connection.
     */
    VISIBILITY: Record<string, unknown>;
    PAYS_FILTER?: { pays: string[]; enable: 0 | 1 };
    IS_BLOCKED: boolean;
    IN_BLACK: boolean;
    MATCH_AGE_CRITERIA: boolean;
    MATCH_CRITERIA_PERCENTAGE: number;
  };
  success?: { message: string };
}

export interface InvitationReply {
  id: number;
  USER: MemberReply;
  message: string;
  /** 0 waiting, 1 accepted, 2 refused. */
  status: 0 | 1 | 2;
  dateCreated: string;
  dateUpdated: string;
  thread_id: number;
  threadIsRead: 0 | 1;
  threadIsReadByRecipient: 0 | 1;
  /** The side that invited. */
  initBy: 1 | 2;
  isSuper: 0 | 1;
  isNotReply: 0 | 1;
  invisible: 0 | 1;
  reaction?: { section_kind: string; section_id: string; section_content: string };
}

export interface InvitationsReply {
  CONTENT: { REQUESTS: InvitationReply[] };
  META: { params: { start: number } };
}

export interface InvitedReply {
  CONTENT: Omit<InvitationReply, 'id'> & {
    id: number;
    DATA: { threadId: number; message: string };
  };
  success: {
    message: string;
    data: {
      /**
       * The id that /v4/invitation/state/ expects when the invitation is answered.
       */
      contactRequestId: number;
      /**
       * Reads "accepted" when the like met an invitation already waiting from the other side.
       */
      requestedContact: string;
      threadId: number;
      /**
       * The words just sent, not those of the earlier invitation: "Hers" when she answers his
       * "His".
       */
      message: string;
      messageTime: string;
      first_time: boolean;
    };
  };
}

export interface MessageReply {
  id: number;
  body: string;
  datetime: string;
  isRead: 0 | 1;
  type: number;
  /**
   * The uuid of the sender; TO is a uuid as well.
   */
  FROM: number;
  TO: number;
  /**
   * Carries the uuid that the sending device chose. A message that arrives twice with the same one
   * is stored once, so it must stay the same when sending is repeated.
   */
  options: Record<string, unknown>;
  parent_message?: Record<string, unknown>;
  receiverState?: number;
}

export interface ThreadSummaryReply {
  id: number;
  subject: string;
  update: string;
  isRead: 0 | 1;
  unreadMessage: number;
  isSuper: 0 | 1;
  isNotInteract: 0 | 1;
  isNotReply: 0 | 1;
  /**
   * "accepted" after a request for calls was agreed to. The next message in the thread takes the
   * status away again.
   */
  callState: { status: string } | null;
  options: Record<string, unknown>;
  /**
   * The other member, seen from the one who asks for the list.
   */
  WITH: MemberReply;
}

export interface ThreadsReply {
  CONTENT: { linkable: boolean; threads: ThreadSummaryReply[] };
}

export interface ThreadReply {
  CONTENT: {
    thread: { id: number; ME: MemberReply; YOU: MemberReply };
    /**
     * Newest first, so index 0 is the latest message.
     */
    message: MessageReply[];
  };
}

export interface SentReply {
  /**
   * A tuple of exactly one message, the one just sent, so index 0 is typed as present.
   */
  CONTENT: { thread: { id: number }; message: [MessageReply] };
}

export interface ChatRightsReply {
  xmpp: {
    /**
     * Can be false with no block on either side, for instance after a connection was ended. Don't
     * conclude from it that blocked_me is true.
     */
    can: boolean;
    message: string;
    /** Send over REST although the chat server is there. */
    force_api: boolean;
    blocked_me: boolean;
    blocked_partner: boolean;
  };
  ephemeral: { can_send: boolean; message: string };
  voice: { can: boolean; message: string };
  /** Whether the photos that are blurred for others are shown here: "on" or "off". */
  blur_avatar: { can: boolean; message: 'on' | 'off' | '' };
  audio_call: {
    can: boolean;
    status: string;
    request_by: number;
    hide_notice: Record<string, 0 | 1>;
    blocked_me: 0 | 1;
    blocked_partner: 0 | 1;
    partner_reactivated: boolean;
  };
  utc_now: number;
  email_ok: boolean;
  can_report: boolean;
  should_reset_token: boolean;
}

export interface StatisticsReply {
  CONTENT: {
    STATISTICS: {
      contactrequest: number;
      message: number;
      messageservice: number;
      notifications: number;
      /**
       * Threads with something unread. Loading a thread marks it as read and takes its id off this
       * list.
       */
      threadIds: number[];
      invitations_remain: number;
      visit_profile_remain: number;
      free_invitations: number;
      free_visit_profiles: number;
      pause_subscription_ramadan: boolean;
    };
    ACTIONS: { force_download_ruzavur?: 1 };
  };
}

export interface NotificationReply {
  id: number;
  type: string;
  sub_type: string;
  /**
   * Null when no member stands behind the notification.
   */
  FROM: MemberReply | null;
  desc: string;
  body: string;
  isread: boolean;
  time: string;
  object_id: number;
  thread_id: number;
  requested_contact: string;
}

export interface OfferReply {
  id: number;
  title: string;
  headline: string;
  catcher: string;
  /** "day", "week", "month" or "year" */
  periodicity: string;
  /**
   * Amounts are text here, so convert them before calculating: "10" + "20" gives "1020".
   */
  amount: string;
  total: string;
  month: number;
  popular: boolean;
  semi_popular: boolean;
  regular_total: string;
  discount: number;
  discount_percent: string;
  discount_onemonth: boolean;
  free_trial: string;
  short_desc: string;
  base_from_offerid: number;
}
