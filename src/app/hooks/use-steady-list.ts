import { useEffect, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useSelector } from 'react-redux';

import type { ApplicationState, Id } from '@dmrdev/valtry';

/** A scroll that bounces at the top, or comes to rest a hair below it, is there. */
const TOP = 4;

/** A second tap, meant for what has just gone from under the thumb, falls into this time. */
const AFTER_GOING_MS = 300;
/** Whoever has come or moved up has to be seen before a thumb on its way can mean them. */
const AFTER_COMING_MS = 1_000;

const NOBODY: readonly string[] = [];

interface EntryRules<Entry> {
  keyOf: (entry: Entry) => string;
  /** Whose entry it is. */
  memberOf: (entry: Entry) => Id | null | undefined;
  /** Left out where the order tells: who is new stands above one that was there. */
  isNew?: (entry: Entry) => boolean;
}

/**
 * For a list that changes by itself. Away from its top nothing moves under a thumb: who is new waits
 * until the member is back there, what a further page brings comes at the end, and who goes keeps
 * the place until then, unless the member has dealt with them. Right after a move `isMoving` tells
 * the buttons to rest.
 */
export function useSteadyList<Entry>(entries: readonly Entry[], rules: EntryRules<Entry>) {
  const { keyOf } = rules;
  /** What has its place; at the top nothing has. */
  const [places, setPlaces] = useState<readonly Entry[]>();
  const dealtWith = useSelector((state: ApplicationState) => (places ? state.dealtWith : NOBODY));

  const current = new Map(entries.map((entry) => [keyOf(entry), entry]));
  const isGone = (entry: Entry) => !current.has(keyOf(entry));
  const shown = places ? keepPlaces(places, entries, rules, dealtWith) : entries;
  if (places && shown !== places) setPlaces(shown);
  const renew = (entry: Entry) => current.get(keyOf(entry)) ?? entry;
  const steady = shown.map(renew);

  const order = steady.map((entry) => `${keyOf(entry)},`).join('');
  const [rested, setRested] = useState(order);
  /** A further page at the end moves nothing. */
  const isMoving = !order.startsWith(rested);
  useEffect(() => {
    const keys = order.split(',');
    const remaining = rested.split(',').filter((key) => keys.includes(key));
    const hasOnlyGone = order.startsWith(remaining.join(','));
    const rest = hasOnlyGone ? AFTER_GOING_MS : AFTER_COMING_MS;
    const timer = setTimeout(() => setRested(order), isMoving ? rest : 0);
    return () => clearTimeout(timer);
  }, [isMoving, order, rested]);

  return {
    entries: steady,
    /** The same as they were when they took their places, which is what a heading goes by. */
    places: shown,
    renew,
    isGone,
    isAtTop: !places,
    isMoving,
    /** All take the places that they have by now, as if the member had just come down to them. */
    takePlaces: () => setPlaces((held) => held && entries),
    /** What has moved did so out of sight, also what takes its place in the same moment. */
    endRest: () => setRested(''),
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const isAway = nativeEvent.contentOffset.y > TOP;
      setPlaces((held) => (isAway ? (held ?? entries) : undefined));
    },
  };
}

/** The places of all whom the member hasn't sent away, then what is further; another list begins anew. */
function keepPlaces<Entry>(
  places: readonly Entry[],
  entries: readonly Entry[],
  { keyOf, memberOf, isNew }: EntryRules<Entry>,
  dealtWith: readonly string[],
) {
  const [placed, current] = [places, entries].map((list) => new Set(list.map(keyOf)));
  const last = entries.findLastIndex((entry) => placed.has(keyOf(entry)));
  if (last < 0) return places.length || entries.length ? entries : places;
  const kept = places.filter(
    (entry) => current.has(keyOf(entry)) || !dealtWith.includes(String(memberOf(entry))),
  );
  const further = entries.filter(
    (entry, i) => !placed.has(keyOf(entry)) && !(isNew ? isNew(entry) : i < last),
  );
  return further.length || kept.length < places.length ? [...kept, ...further] : places;
}
