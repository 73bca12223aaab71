import { useSelector, useStore } from 'react-redux';

import { hideRatingApp, report, type ApplicationState } from '@dmrdev/valtry';
import { useIsCovered } from '@/app/components/modals/windows';
import { useWasOpened } from '@/app/hooks/use-was-opened';

import { AppRatingModal } from './AppRatingModal';
import { onRequestAppRating } from './send-rating';

/** Shown when the server asks for it at a sign-in. */
export function AppRating() {
  const store = useStore<ApplicationState>();
  const isAsked = useSelector(({ signin }: ApplicationState) => Boolean(signin.showRatingApp));
  // One member's words aren't left for the next on this device.
  const member = useSelector(({ sharedInfo }: ApplicationState) => sharedInfo.uuid);
  const isCovered = useIsCovered();
  if (!useWasOpened(isAsked && !isCovered)) return null;
  return (
    <AppRatingModal
      key={member}
      onAccept={(rating, review) =>
        void onRequestAppRating(store, rating, review).catch(report('sending a rating'))
      }
      onDismiss={() => store.dispatch(hideRatingApp())}
      visible={isAsked}
    />
  );
}
