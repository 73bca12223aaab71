import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import {
  displayIncognitoTooltip,
  hideBuySuperInvitationModal,
  setActiveModalSearchScreen,
  type ApplicationState,
} from '@dmrdev/valtry';
import { useAfterWindow, useIsCovered } from '@/app/components/modals/windows';
import { useOnValue } from '@/app/hooks/use-on-change';
import { BenefitInvitation } from '@/app/screens/profile/notices/BenefitInvitation';
import { storage } from '@/platform/storage';

import { LastBackProfile } from './LastBackProfile';
import { NumberOfSuperInvitation } from './NumberOfSuperInvitation';
import { TOOLTIP_SEEN, usePromptChecks, type Prompt } from './use-prompt-checks';

interface PromptsProps {
  /** No product's card is shown, and no profile is on its way. */
  isMemberShown: boolean;
  visitsLeft?: number;
  firstInvited: string;
  openPaywall: () => void;
}

const PAUSE = 500;

const selectIsQuiet = (state: ApplicationState) =>
  !state.modal.active &&
  !state.modal.queue.length &&
  !state.batchLandingMessage.open &&
  !state.showMessage.limitVisitProfil &&
  !state.showMessage.message &&
  !state.successSkipModal.data &&
  !(state.searchScreenModal.active === 'limitFreeInvitation' && state.offers.isFetching);

/** Browsing has a queue of its own: one prompt at a time, and only while the app's is idle. */
export function Prompts({ isMemberShown, visitsLeft, firstInvited, openPaywall }: PromptsProps) {
  const dispatch = useDispatch();
  const afterWindow = useAfterWindow();
  const isFocused = useIsFocused();
  const isCovered = useIsCovered();
  const isQuiet = useSelector(selectIsQuiet) && isFocused && !isCovered;
  const { active, queue } = useSelector((state: ApplicationState) => state.searchScreenModal);
  // A sheet that is up stays up, also when a toast comes; a closed one waits for the queue to move.
  const [sheet, setSheet] = useState<{ name: string; isOpen: boolean }>();
  usePromptChecks(isFocused && isMemberShown, visitsLeft);

  useEffect(() => {
    if (!active && queue.length && isFocused) dispatch(setActiveModalSearchScreen(queue[0]));
  }, [active, dispatch, isFocused, queue]);

  const due = isQuiet ? active : '';
  if (due && sheet?.name !== due) setSheet({ name: due, isOpen: true });
  if (!active && sheet) setSheet(undefined);

  const finish = () => dispatch(setActiveModalSearchScreen(''));

  useOnValue(due, () => {
    if (due !== 'limitFreeInvitation') return;
    finish();
    openPaywall();
  });

  useEffect(() => {
    if (due !== 'incognitoTooltip') return;
    const timer = setTimeout(() => {
      dispatch(displayIncognitoTooltip(true));
      void storage.setItem(TOOLTIP_SEEN, 'true');
    }, PAUSE);
    return () => clearTimeout(timer);
  }, [dispatch, due]);

  const windowOf = (name: Prompt, onClose?: () => void) => ({
    visible: sheet?.name === name && sheet.isOpen,
    onDismiss() {
      onClose?.();
      setSheet({ name, isOpen: false });
      afterWindow(finish);
    },
  });

  return (
    <>
      <LastBackProfile {...windowOf('backRemainWarning')} />
      <BenefitInvitation {...windowOf('firstInvitation')} username={firstInvited} />
      <NumberOfSuperInvitation
        {...windowOf('superInvitationLeft', () => dispatch(hideBuySuperInvitationModal()))}
      />
    </>
  );
}
