import {
  attributeTable,
  byMyself,
  forEveryone,
  formTable,
  listed,
  numbered,
  type Attribute,
  type AttributeRow,
} from './table';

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

const SPORT_ANSWERS: AttributeRow[] = [
  ...SPORTS.map(([id, name, icon]) => ({ id, name, icon, myself: true })),
  { id: 1, name: 'it_is_important', myself: false },
  { id: 2, name: 'it_doesnt_matter_to_me', myself: false },
  { id: 99, name: 'no_sports', myself: true },
  { id: 99, name: 'no_sports', myself: false },
];
const sports = attributeTable(SPORT_ANSWERS, byMyself);
export const SportActivity = {
  ...sports,
  gets: sports.getKnown,
  getAllbyOption: (myself: boolean, excluded?: number[]) => sports.getAll(excluded, myself),
  /** One's own answers and those about a partner. */
  getAll: (excluded: readonly number[] = []): Attribute[] =>
    SPORT_ANSWERS.filter(({ id }) => !excluded.includes(id)),
};

/** How often the member does sport. */
export const Sport = formTable(numbered('sporty_#_pid', [1, 2, 3, 4, 5]));

export const Interests = attributeTable(
  listed(
    'arts_and_culture',
    'animals_and_nature',
    'astronomy_and_science',
    'board_games',
    'computers_and_technology',
    'cycling',
    'draw_and_paint',
    'gardener',
    'handyman',
    'horse_riding',
    'karaoke',
    'knitting',
    'listen_to_podcasts',
    'meditation',
    'music',
    'practicing_dhikr',
    'read_books',
    'reading_the_quran',
    'study_sacred_texts',
    'theater',
    'to_fish',
    'volunteering',
    'walks',
    'write',
    'writing_and_poetry',
  ),
  forEveryone,
);

export const CharacterTraits = attributeTable(
  listed(
    'a_natural_leader',
    'ambitious',
    'appreciate_the_little_joys_of_life',
    'attached_to_family_traditions',
    'born_comedian',
    'comfortable_with_children',
    'creative',
    'devoted_to_his_faith',
    'environmentally_sensitive',
    'expressive',
    'family_friendly',
    'generous_and_altruistic',
    'lead_a_healthy_lifestyle',
    'persevering_in_the_face_of_challenges',
    'positive',
    'reliable',
    'romantic',
    'talented_cook',
    'user_friendly',
    'very_patient',
    'very_well_organized',
    'you_are_wise',
  ),
  forEveryone,
);
