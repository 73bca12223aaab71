import type { ReactNode } from 'react';

export type OptionId = number | string;

export interface Option {
  id: OptionId;
  /** A dictionary key, or a name from the server. */
  name: string;
  /** An emoji, or a picture. */
  icon?: ReactNode;
  flag?: string;
  flag_url_circle?: string;
  flag_url_high_quality?: string;
  countryCode?: string;
  /** A heading among the options; it can't be chosen. */
  type?: 'section-header';
}

/** One id or several; a form holds the empty text until something is chosen. */
export type Choice = OptionId | OptionId[] | null | undefined;

export interface ChoiceRules {
  multiple?: boolean;
  /** The last answer can be taken back. */
  allowEmpty?: boolean;
  maxChoice?: number;
  /** An answer that can only stand alone. */
  forceChangeValue?: OptionId;
  /** Answers of which at most one is chosen at a time. */
  exclusiveIds?: readonly OptionId[];
  /** A tap on the only chosen answer reports it again. */
  skipIdCheck?: boolean;
}

export const flagOf = (option: Option) =>
  option.flag || option.flag_url_circle || option.flag_url_high_quality;

export const toIds = (value: Choice) => [value ?? []].flat().filter((id) => id !== '');

/** Ids arrive as numbers or as digits. */
export const holds = (value: Choice | readonly OptionId[], id: OptionId) =>
  [value].flat().some((one) => String(one) === String(id));

/** In the order of the options; ids that are none of them fall away. */
export const chosenOptions = (data: readonly Option[], value: Choice) =>
  data.filter(({ id }) => holds(value, id));

function chooseAmongSeveral(ids: OptionId[], id: OptionId, rules: ChoiceRules) {
  const { allowEmpty, maxChoice, forceChangeValue: alone, exclusiveIds = [] } = rules;
  const without = (dropped: Choice | readonly OptionId[]) =>
    ids.filter((one) => !holds(dropped, one));

  if (holds(ids, id)) return ids.length > 1 || allowEmpty ? without(id) : undefined;
  if (holds(alone, id)) return [id];
  if (holds(exclusiveIds, id)) return [...without(exclusiveIds), id];
  if (maxChoice && ids.length >= maxChoice) return undefined;
  return [...without(alone), id];
}

/** What a tap on an option makes of the choice; undefined when it changes nothing. */
export function choose(value: Choice, id: OptionId, rules: ChoiceRules): Choice {
  if (rules.multiple) return chooseAmongSeveral(toIds(value), id, rules);
  if (!holds(value, id)) return id;
  if (rules.allowEmpty) return null;
  return rules.skipIdCheck ? id : undefined;
}

export interface ChooserProps extends ChoiceRules {
  data: readonly Option[];
  value?: Choice;
  /** Gets a list of ids with `multiple`, else an id or null. */
  onChange(value: OptionId | OptionId[] | null): void;
}

/** The press handler of a list's options. */
export const tapping =
  ({ value, onChange, ...rules }: ChooserProps) =>
  (id: OptionId) => {
    const next = choose(value, id, rules);
    if (next !== undefined) onChange(next);
  };
