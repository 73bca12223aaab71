import type { ReactNode } from 'react';
import { useSelector, useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { loadMissing } from '@/app/service/load-missing';

import { Pending } from './Pending';

/** Profile and photos are asked for together, and the one that comes wipes out the other's error. */
const selectHasFailed = ({ monprofil: mine }: ApplicationState) =>
  !mine.isFetching &&
  !mine.isFetchingMedias &&
  Boolean(mine.error || mine.arePhotosKnown || mine.monprofil.uuid);

/** In place of what needs the member's own profile or photos, until they are there. */
export function MissingProfile({ placeholder }: { placeholder?: ReactNode }) {
  const store = useStore<ApplicationState>();
  const hasFailed = useSelector(selectHasFailed);
  if (placeholder && !hasFailed) return placeholder;
  return <Pending hasFailed={hasFailed} onRetry={() => loadMissing(store)} />;
}
