/*
 * Translates a saved search of the older form into values for the search form. A table of small
 * readers, one for each form field, is run over `parameters`; a reader knows the old key and gives
 * undefined when there is nothing to set. Ids of fixed answers go through `readIds`, which checks
 * a single id against the rows of the given side.
 */
import { readFields, whenSet, type Json } from '../helpers/fields';
import { Degree, FeelPartnerHasChildren, Hairiness, Marital, Veil } from '../members/attributes';

/** A saved search in the older form: a flat record of texts. */
interface OldSavedSearch {
  /** When it was saved; it also identifies the search. */
  time: string | number;
  title: string;
  parameters: Json;
  search?: Json;
}

const LISTED = {
  marital: Marital.getAllByGenderForMyProfil,
  feel_partner_has_children: FeelPartnerHasChildren.getAllByGender,
  // Wrapped so that the side, which `readIds` passes to every entry, doesn't reach `getAll`.
  veil: () => Veil.getAll(),
  degree: Degree.getAllForMyProfil,
  hairiness: () => Hairiness.getAll(),
};

/** Ids that were saved as a list, as its JSON or as a single id; null for unknown ones. */
function readIds(question: keyof typeof LISTED | 'origin', value: unknown, side: number) {
  if (Array.isArray(value)) return value as number[];
  if (typeof value !== 'string' || !value) return null;
  // "[4,6]" becomes [4, 6]; ids in a list aren't compared with the known rows.
  if (value.includes('[')) return JSON.parse(value) as number[];
  // "0" is a valid id where a row has it, as for the veil. Origins have no rows here, so any
  // number above 0 will do.
  const id = Number(value);
  const isKnown =
    question === 'origin' ? id > 0 : LISTED[question](side).some((row) => row.id === id);
  return isKnown ? [id] : null;
}

const yes = (key: string) => (json: Json) => (json[key] ? true : undefined);
/**
 * Only the text "1" counts, not the number.
 */
const isText1 = (key: string) => (json: Json) => (json[key] === '1' ? true : undefined);
/**
 * Needs both ends: "150" and "180" give [150, 180], a lower end alone gives undefined.
 */
const range = (from: string, to: string) => (json: Json) =>
  json[from] && json[to] ? [Number(json[from]), Number(json[to])] : undefined;

/** The values of the search form that an older saved search stands for. */
export function buildFormValueFromJson(saved: OldSavedSearch, side: number) {
  // Undefined means that the question wasn't asked, null that its id is unknown.
  const ids = (key: string, question: Parameters<typeof readIds>[0]) => (json: Json) =>
    json[key] ? readIds(question, json[key], side) : undefined;

  const criteriaFields = {
    online: yes('online'),
    pictures: yes('picture'),
    distance: whenSet('distance'),
    recentProfil: yes('recentProfil'),
    sameBirthday: yes('birthDay'),
    origin: ids('origin', 'origin'),
    marital: ids('status', 'marital'),
    feel_partner_has_children: ids('feel_partner_has_children', 'feel_partner_has_children'),
    religious_commitment: whenSet('religious_commitment'),
    degree: ids('graduate', 'degree'),
    country: whenSet('country'),
    geoname_id: whenSet('geoname_id'),
    cityName: whenSet('cityName'),
    // `parameters` decides whether there is a veil criterion, but the value in `search` goes
    // first.
    veil: ({ veil }: Json) =>
      veil ? readIds('veil', saved.search?.veil ?? veil, side) : undefined,
    login: whenSet('nickname'),
    height: range('minHeight', 'maxHeight'),
    age: range('minAge', 'maxAge'),
    hairiness: ids('hairiness', 'hairiness'),
    // 0 is an answer too, so only null and undefined drop out.
    has_child: ({ has_child }: Json) => has_child ?? undefined,
    acceptMyChildrenV2: isText1('acceptMyChildrenV2'),
    noSmoke: isText1('noSmoke'),
    noAlcohol: isText1('noAlcohol'),
    eatHalal: isText1('eatHalal'),
    religious_practice: whenSet('religious_practice'),
  };
  const { parameters, time, title } = saved;
  return { criterias: readFields(criteriaFields, parameters), time, title };
}

export type SavedSearchValues = ReturnType<typeof buildFormValueFromJson>;
