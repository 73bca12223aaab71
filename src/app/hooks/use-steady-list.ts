import { useEffect, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** A scroll that bounces at the top, or comes to rest a hair below it, is there. */
const TOP = 4;

/** A second tap, meant for what has just gone from under the thumb, falls into this time. */
const REST_MS = 300;

/**
 * For a list that changes by itself. Away from its top nothing moves under a thumb: who comes waits
 * until the member is back there, and who goes keeps the place until then. Whom the member has
 * chosen (`letGo`) leaves at once. Right after a move `isMoving` tells the buttons to rest.
 */
export function useSteadyList<Entry>(entries: readonly Entry[], keyOf: (entry: Entry) => string) {
  /** What has its place; at the top nothing has. */
  const [places, setPlaces] = useState<readonly Entry[]>();
  const [leaving, setLeaving] = useState<readonly string[]>([]);

  const current = new Map(entries.map((entry) => [keyOf(entry), entry]));
  const isGone = (entry: Entry) => !current.has(keyOf(entry));
  const shown = places ? keepPlaces(places, entries, keyOf) : entries;
  if (places && shown !== places) setPlaces(shown);
  const steady = shown
    .filter((entry) => !isGone(entry) || !leaving.includes(keyOf(entry)))
    .map((entry) => current.get(keyOf(entry)) ?? entry);

  const order = steady.map((entry) => `${keyOf(entry)},`).join('');
  const [rested, setRested] = useState(order);
  useEffect(() => {
    const timer = setTimeout(() => setRested(order), REST_MS);
    return () => clearTimeout(timer);
  }, [order]);

  return {
    entries: steady,
    isGone,
    isAtTop: !places,
    /** A further page at the end moves nothing. */
    isMoving: !order.startsWith(rested),
    letGo: (entry: Entry) => setLeaving((others) => [...others, keyOf(entry)]),
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const isAway = nativeEvent.contentOffset.y > TOP;
      setPlaces((held) => (isAway ? (held ?? entries) : undefined));
    },
  };
}

/** The same places, with what has come below them; a list that is another one begins anew. */
function keepPlaces<Entry>(
  places: readonly Entry[],
  entries: readonly Entry[],
  keyOf: (entry: Entry) => string,
) {
  const placed = new Set(places.map(keyOf));
  const last = entries.findLastIndex((entry) => placed.has(keyOf(entry)));
  if (last < 0) return places.length || entries.length ? entries : places;
  return last < entries.length - 1 ? [...places, ...entries.slice(last + 1)] : places;
}
