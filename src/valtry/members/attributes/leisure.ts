/*
 * Holds the answers about sports, interests and traits of character, each an id tied to a
 * dictionary key. Ids are written out and do not follow the order of the rows, so rows can be
 * moved freely as long as each keeps its id. Sports take the most care: the member picks sports,
 * while the wish for a partner is merely whether sport matters, and both sets share one list and
 * are split by `myself`.
 */
import {
  attributeTable,
  byMyself,
  forEveryone,
  formTable,
  numbered,
  type Attribute,
  type AttributeRow,
} from './table';

/**
 * A new sport needs an id not yet used here. Keep 1, 2 and 99 free as well, since SPORT_ANSWERS
 * gives them to other answers. An icon does not identify a sport: judo, taekwondo and karate share
 * one.
 */
const SPORTS: [id: number, name: string, icon: string][] = [
  [12, 'sport_activity_12_pid', '⚽'],
  [4, 'sport_activity_4_pid', '🏀'],
  [27, 'sport_activity_27_pid', '🏐'],
  [24, 'sport_activity_24_pid', '🎾'],
  [31, 'handball', '🤾'],
  [16, 'sport_activity_16_pid', '🏊'],
  [18, 'sport_activity_18_pid', '🏉'],
  [6, 'sport_activity_6_pid', '🥊'],
  [32, 'judo', '🥋'],
  [33, 'taekwondo', '🥋'],
  [11, 'sport_activity_11_pid', '🧗'],
  [13, 'sport_activity_13_pid', '⛳'],
  [29, 'sport_activity_29_pid', '🧘'],
  [34, 'hiking', '🗻'],
  [35, 'dance', '💃'],
  [8, 'running', '🏃🏽'],
  [30, 'sport_activity_30_pid', '🏋️'],
  [36, 'table_tennis', '🏓'],
  [37, 'chess', '♟️'],
  [38, 'karate', '🥋'],
  [39, 'pilates', '🎽'],
  [10, 'sport_activity_10_pid', '🏇'],
  [40, 'sailboard', '⛵'],
  [19, 'sport_activity_19_pid', '🎿'],
  [25, 'sport_activity_25_pid', '🚴'],
  [41, 'kayak', '🚣'],
];

/**
 * Id 99 has two rows with the same text, one for each value of `myself`, so that both the member's
 * list and the partner's offer it. The partner's side has just 1, 2 and 99.
 */
const SPORT_ANSWERS: AttributeRow[] = [
  ...SPORTS.map(([id, name, icon]) => ({ id, name, icon, myself: true })),
  { id: 1, name: 'it_is_important', myself: false },
  { id: 2, name: 'it_doesnt_matter_to_me', myself: false },
  { id: 99, name: 'no_sports', myself: true },
  { id: 99, name: 'no_sports', myself: false },
];
const sports = attributeTable(SPORT_ANSWERS, byMyself);
/**
 * `gets` is another name for getKnown. The getAll below replaces the table's and reads
 * SPORT_ANSWERS directly, without the `myself` split, so 99 comes twice; `getAll([99])` leaves the
 * 26 sports and the two answers about a partner.
 */
export const SportActivity = {
  ...sports,
  gets: sports.getKnown,
  // Takes the flag first, unlike the table's getAll. `getAllbyOption(false, [99])` gives
  // it_is_important and it_doesnt_matter_to_me.
  getAllbyOption: (myself: boolean, excluded?: number[]) => sports.getAll(excluded, myself),
  /** One's own answers and those about a partner. */
  getAll: (excluded: readonly number[] = []): Attribute[] =>
    SPORT_ANSWERS.filter(({ id }) => !excluded.includes(id)),
};

/** How often the member does sport. */
export const Sport = formTable(numbered('sporty_#_pid', [1, 2, 3, 4, 5]));

/** A search counts 9 with 13 as religious. */
export const Interests = attributeTable(
  [
    { id: 1, name: 'arts_and_culture' },
    { id: 2, name: 'animals_and_nature' },
    { id: 3, name: 'astronomy_and_science' },
    { id: 4, name: 'board_games' },
    { id: 5, name: 'computers_and_technology' },
    { id: 6, name: 'cycling' },
    { id: 7, name: 'draw_and_paint' },
    { id: 8, name: 'gardener' },
    { id: 18, name: 'handyman' },
    { id: 10, name: 'horse_riding' },
    { id: 11, name: 'karaoke' },
    { id: 12, name: 'knitting' },
    { id: 19, name: 'listen_to_podcasts' },
    { id: 14, name: 'meditation' },
    { id: 15, name: 'music' },
    { id: 16, name: 'practicing_dhikr' },
    { id: 17, name: 'read_books' },
    { id: 9, name: 'reading_the_quran' },
    { id: 13, name: 'study_sacred_texts' },
    { id: 20, name: 'theater' },
    { id: 21, name: 'to_fish' },
    { id: 22, name: 'volunteering' },
    { id: 23, name: 'walks' },
    { id: 24, name: 'write' },
    { id: 25, name: 'writing_and_poetry' },
  ],
  forEveryone,
);

/** A search counts 2 as religious. */
export const CharacterTraits = attributeTable(
  [
    { id: 1, name: 'a_natural_leader' },
    { id: 8, name: 'ambitious' },
    { id: 3, name: 'appreciate_the_little_joys_of_life' },
    { id: 4, name: 'attached_to_family_traditions' },
    { id: 5, name: 'born_comedian' },
    { id: 6, name: 'comfortable_with_children' },
    { id: 7, name: 'creative' },
    { id: 2, name: 'devoted_to_his_faith' },
    { id: 9, name: 'environmentally_sensitive' },
    { id: 10, name: 'expressive' },
    { id: 11, name: 'family_friendly' },
    { id: 12, name: 'generous_and_altruistic' },
    { id: 13, name: 'lead_a_healthy_lifestyle' },
    { id: 14, name: 'persevering_in_the_face_of_challenges' },
    { id: 15, name: 'positive' },
    { id: 16, name: 'reliable' },
    { id: 17, name: 'romantic' },
    { id: 18, name: 'talented_cook' },
    { id: 19, name: 'user_friendly' },
    { id: 20, name: 'very_patient' },
    { id: 21, name: 'very_well_organized' },
    { id: 22, name: 'you_are_wise' },
  ],
  forEveryone,
);
