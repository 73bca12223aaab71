import type { ReactNode } from 'react';
import { useSelector, useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { loadMissing } from '@/app/service/load-missing';

import { Pending } from './Pending';

/** The photos are asked for with the profile, and their arrival wipes its error out. */
const selectHasFailed = ({ monprofil: mine }: ApplicationState) =>
  !mine.isFetching && !mine.isFetchingMedias && (Boolean(mine.error) || mine.arePhotosKnown);

/** In place of what needs the member's own profile or photos, until they are there. */
export function MissingProfile({ placeholder }: { placeholder?: ReactNode }) {
  const store = useStore<ApplicationState>();
  const hasFailed = useSelector(selectHasFailed);
  if (placeholder && !hasFailed) return placeholder;
  return <Pending hasFailed={hasFailed} onRetry={() => loadMissing(store)} />;
}
