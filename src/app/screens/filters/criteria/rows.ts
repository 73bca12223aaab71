import type { Attribute, Country, Side, UserLanguage, UserOrigin } from '@dmrdev/valtry';
import * as tables from '@dmrdev/valtry/members/attributes';
import type { GetDico } from '@/app/hooks/use-dictionary';

import { toIds } from './selection';

/** The member for whom criteria are put into words. */
export interface Reader {
  getDico: GetDico;
  isWoman: boolean;
  origins?: UserOrigin[] | null;
  languages?: UserLanguage[] | null;
  countries?: Country[] | null;
  distanceUnit: string;
  lengthUnit: string;
}

const listed = (list: UserLanguage[] | null | undefined, ids: number[]) =>
  (list ?? [])
    .filter(({ id }) => ids.includes(id))
    .map(({ id, default_name, code }) => ({ id, name: default_name || code }));

const ROWS: Record<string, (ids: number[], side: Side, reader: Reader) => Attribute[]> = {
  degree: (ids) => tables.Degree.getKnown(ids),
  smoke: (ids) => tables.Smoke.getKnown(ids, false),
  alcohol: (ids) => tables.Alcohol.getKnown(ids, true),
  eatHalal: (ids) => tables.EatHalal.getKnown(ids, true),
  marital: (ids, side) => tables.Marital.getKnown(ids, side),
  hasChild: (ids) => tables.Child.getKnown(ids, false, false),
  accepting_my_children: (ids) => tables.AcceptingMyChildren.getKnown(ids),
  readyMarry: (ids, side) => tables.ReadyMarry.getKnown(ids, side, false),
  weddingProject: (ids) => tables.WeddingProject.getKnown(ids),
  has_child_with_partner: (ids) => tables.HasChildWithPartner.getKnown(ids),
  convertReligion: (ids, side) => tables.ConvertReligion.getKnown(ids, side),
  sect: (ids) => tables.Sect.getKnown(ids),
  religious_practice: (ids) => tables.ReligiousPractice.getKnown(ids, true),
  pilgrimage: (ids) => tables.Pilgrimage.getKnown(ids, true),
  work_after_marriage: (ids) => tables.WifeJob.getKnown(ids),
  think_family_non_marriage: (ids) => tables.FamilyNonMarriage.getKnown(ids),
  veil: (ids) => tables.Veil.getKnown(ids, false),
  languages: (ids, _, { languages }) => listed(languages, ids),
  origin: (ids, _, { origins }) => listed(origins, ids),
  interests: (ids) => tables.Interests.getKnown(ids),
  hobbies: (ids) => tables.SportActivity.getKnown(ids, false),
  character_traits: (ids) => tables.CharacterTraits.getKnown(ids),
};

/** The answers that a stored criterion stands for, in the words for a person of this side. */
export const getCriteriaField = (key: string, value: unknown, side: Side, reader: Reader) =>
  ROWS[key]?.(toIds(value), side, reader) ?? [];
