import { useEffect, useEffectEvent, useRef, type RefObject } from 'react';
import { useDispatch } from 'react-redux';

import { noteSeen, type MessageDetail } from '@dmrdev/valtry';
import type { FlashListRef } from '@/platform/list';

import { useChat } from '../chat-context';
import { getRowKey, isOwn } from '../rows/row-rules';
import type { Entry } from './entries';

/** What stays in sight for so long was read. */
const READ_AFTER_MS = 250;
/** Sizes are rounded. */
const TOUCHING = 2;

/** The rows that are whole in sight, or fill half of the list; nothing until it has measured them. */
function findRows(
  { current: list }: RefObject<FlashListRef<Entry> | null>,
  rows: Entry[],
  offset: number,
) {
  const height = list?.getWindowSize()?.height;
  if (!list || !height) return undefined;
  const top = offset - list.getFirstItemOffset();
  const near = rows.flatMap((row, place) => {
    const layout = list.getLayout(place);
    if (!layout || layout.y > top + height || layout.y + layout.height < top) return [];
    const shown = Math.min(layout.y + layout.height, top + height) - Math.max(layout.y, top);
    const isRead = shown >= Math.min(layout.height, height / 2) - TOUCHING;
    return { row, isRead, isMeasured: layout.isHeightMeasured };
  });
  if (!near.every(({ isMeasured }) => isMeasured)) return undefined;
  return near.filter(({ isRead }) => isRead).map(({ row }) => row);
}

interface Sight {
  list: RefObject<FlashListRef<Entry> | null>;
  entries: Entry[];
  /** Stands below the last row. */
  missedCall?: MessageDetail;
  isInSight: boolean;
}

/**
 * Notes which messages of the partner come into sight, each once as long as the member looks at the
 * chat. Gives what is to be called where a scroll ends: the list itself tells nothing of a chat that
 * is shorter than the screen.
 */
export function useReadMarks({ list, entries, missedCall, isInSight }: Sight) {
  const dispatch = useDispatch();
  const { uuid } = useChat();
  const place = useRef(0);
  const noted = useRef(new Set<string>());

  /** False as long as there is nothing to see. */
  function look() {
    const rows = findRows(list, entries, place.current);
    const shown = (rows ?? []).map(({ message }) => message);
    if (missedCall && rows?.at(-1) === entries.at(-1)) shown.push(missedCall);
    const fresh = shown.filter(
      (message) => !isOwn(message, uuid) && !noted.current.has(getRowKey(message, uuid)),
    );
    for (const message of fresh) noted.current.add(getRowKey(message, uuid));
    if (fresh.length) dispatch(noteSeen(uuid, fresh));
    return rows !== undefined;
  }

  const lookAgain = useEffectEvent(look);
  useEffect(() => {
    if (!isInSight) return noted.current.clear();
    const timer = setInterval(() => lookAgain() && clearInterval(timer), READ_AFTER_MS);
    return () => clearInterval(timer);
  }, [isInSight, entries.length, missedCall]);

  return (offset: number) => {
    place.current = offset;
    if (isInSight) look();
  };
}
