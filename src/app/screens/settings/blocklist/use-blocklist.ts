import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import {
  clearRemoveBlocklist,
  getBlocklist,
  isMember,
  removeBlocklist,
  type ApplicationState,
  type BlocklistItem,
} from '@dmrdev/valtry';
import { useOwnRequest } from '@/app/hooks/use-own-request';
import { useRequestDone } from '@/app/hooks/use-request-done';

const size = 40;

/** Of a member who stands there twice, the first entry stays. */
const join = (...lists: BlocklistItem[][]) =>
  lists
    .flat()
    .filter(
      ({ profil }, i, all) => all.findIndex((one) => isMember(profil.uuid)(one.profil)) === i,
    );

/** The blocked members, page by page from the first. */
export function useBlocklist() {
  const dispatch = useDispatch();
  const { isFetching, error } = useSelector((state: ApplicationState) => state.blacklist);
  const { send } = useOwnRequest('unblockPerson');
  const [entries, setEntries] = useState<BlocklistItem[]>([]);
  const [hasMore, setHasMore] = useState(true);
  const [unblocking, setUnblocking] = useState<BlocklistItem>();
  // An unblocking moves the rows behind it up: a page asked for meanwhile could skip one.
  const isBusy = isFetching || Boolean(unblocking);

  useEffect(() => void dispatch(getBlocklist({ start: 0, size })), [dispatch]);
  useRequestDone('blacklist', ({ data }) => {
    if (!data) return;
    // After a block elsewhere the newest entries come by themselves.
    if (!Array.isArray(data)) return setEntries((held) => join(data.blocklist, held));
    const joined = join(entries, data);
    setEntries(joined);
    setHasMore(joined.length > entries.length);
  });

  function refresh() {
    setEntries([]);
    dispatch(getBlocklist({ start: 0, size }));
  }

  function loadMore() {
    if (hasMore && !isBusy) dispatch(getBlocklist({ start: entries.length, size }));
  }

  async function unblock(entry: BlocklistItem) {
    setUnblocking(entry);
    const { error } = await send(removeBlocklist(entry));
    dispatch(clearRemoveBlocklist());
    if (!error)
      setEntries((held) => held.filter(({ profil }) => !isMember(profil.uuid)(entry.profil)));
    setUnblocking(undefined);
  }

  const isEmpty = !entries.length && !hasMore && !isFetching && !error;
  return { entries, isEmpty, isFetching, error, isBusy, unblocking, refresh, loadMore, unblock };
}
