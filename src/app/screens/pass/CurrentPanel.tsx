/*
 * Picks the component for `flow.panel` and ties its buttons to the flow, the server or the
 * navigation. Plain answers go straight to `act`; resuming, cancelling, claiming the gift and
 * pausing hand their promise to `waitFor`, and `isBusy` tells the panel of it. Ways out of the
 * modal either close it, so that it starts again at the pass, or only hide it, so that it keeps
 * its panel.
 */
import { useNavigation } from '@react-navigation/native';

import type { Subscription } from '@dmrdev/valtry';
import { useSyncedRef } from '@/app/hooks/use-synced-ref';
import type { ScreenProps } from '@/app/navigation/routes';
import { openTab } from '@/app/navigation/shortcuts';
import { restartApp } from '@/platform/restart';

import { AnalyzeProfileLoading, HelpImproveQuestion } from './advice/HelpImproveQuestion';
import { AnalyzeProfileResult } from './advice/AnalyzeProfileResult';
import { ProfileImprovement } from './advice/ProfileImprovement';
import { Cancelled, ConfirmUnsubscribe } from './panels/cancelling';
import { IncentiveInteractionsOffer, IncentiveInteractionsSuccess } from './panels/gift';
import { PassInformation } from './panels/PassInformation';
import { PAUSE_OFFERS } from './panels/pause-offers';
import { PauseOffer } from './panels/PauseOffer';
import { FeedBack, FeedBackOrUnsub, FindSomeoneFeedback } from './survey/feedback-steps';
import { DontLikeFollowupQuestion, FirstQuestion } from './survey/questions';
import type { Walk } from './use-flow';
import { usePassRequests } from './use-pass-requests';

interface CurrentPanelProps extends Walk {
  /**
   * An empty object when there is no subscription, so each field may be missing.
   */
  pass: Partial<Subscription>;
  /** The next opening shows the pass. */
  onClose: () => void;
  /** The next opening shows this panel again. */
  onHide: () => void;
  visible: boolean;
}

/** Gives the panel whose turn it is the meaning of its buttons. */
export function CurrentPanel(props: CurrentPanelProps) {
  const { flow, isBusy, act, waitFor, pass, onClose, onHide } = props;
  const navigation = useNavigation<ScreenProps<'Settings'>['navigation']>();
  const requests = usePassRequests();
  const { panel } = flow;
  // A ref, because `resume` looks at it after an await, when the `props.visible` of its closure
  // may be out of date.
  const isVisible = useSyncedRef(props.visible);

  const accept = () => act({ type: 'accept' });
  const onSubmit = (text: string) => act({ type: 'accept', text });
  const onDecline = () => act({ type: 'decline' });

  /** Whoever has gone on meanwhile isn't torn away: the next start brings the rights. */
  async function resume() {
    if ((await requests.resume()) && isVisible.current) restartApp();
    // False even after a success: to the flow, a done answer for 'pass' is that panel's accept and
    // would open 'reasons'.
    return false;
  }

  // The id of the feedback comes first because the cancellation carries it; if getting it fails,
  // nothing is cancelled.
  async function cancel() {
    return requests.cancel(await props.getFeedbackId());
  }

  // Accepting before hiding moves the flow off this panel: both 'giftTaken' and 'improvement' lead
  // to 'pass', which the next opening then shows.
  function leaveFor(open: () => void) {
    accept();
    onHide();
    open();
  }

  // Closes without waiting for the request, so no panel turns busy and the flow hears nothing of
  // the outcome.
  function withdraw() {
    onClose();
    void requests.withdraw();
  }

  // Hides and doesn't close, so the same pause offer is there when the modal opens again.
  function openPauseTerms(question: number) {
    onHide();
    navigation.navigate('TermOfUsePauseSubscription', {
      question,
      fromLearnMore: true,
      // The wish becomes params of the screen that holds this modal, and is dropped if that screen
      // isn't focused when it arrives.
      onReturn: (wish) => navigation.isFocused() && navigation.setParams(wish),
    });
  }

  switch (panel) {
    case 'pass':
      return (
        <PassInformation
          isResuming={isBusy}
          isShowStoreManage={flow.isShowStoreManage}
          onCancel={accept}
          onResume={() => waitFor(resume())}
          onWithdraw={withdraw}
          pass={pass}
        />
      );
    case 'typedWord':
      // Cancelling here only hides the modal: the flow stays at 'typedWord', and the next opening
      // asks for the word again.
      return (
        <ConfirmUnsubscribe isBusy={isBusy} onCancel={onHide} onConfirm={() => waitFor(cancel())} />
      );
    case 'cancelled':
      return <Cancelled onClose={onClose} />;
    case 'reasons':
      return (
        <FirstQuestion
          canPauseSubscription={Boolean(pass.canPauseSubscription)}
          onSubmit={(reason, text) => act({ type: 'reason', reason, text })}
        />
      );
    case 'dislike':
      return <DontLikeFollowupQuestion onSubmit={onSubmit} />;
    case 'story':
      return <FindSomeoneFeedback onSubmit={onSubmit} />;
    case 'areYouSure':
      // Staying is the accept and leaving the decline. Both lead to 'liked', but only the decline
      // sets `isConfirmUnsub`, and a store's pass ends at its notice instead.
      return <FeedBackOrUnsub onStay={accept} onUnsub={onDecline} />;
    case 'liked':
      return <FeedBack onSubmit={onSubmit} />;
    case 'gift':
      return (
        <IncentiveInteractionsOffer
          isBusy={isBusy}
          onAccept={() => waitFor(requests.claimGift())}
          onDecline={onDecline}
        />
      );
    case 'giftTaken':
      return (
        <IncentiveInteractionsSuccess onContinue={() => leaveFor(() => openTab('MyAccount'))} />
      );
    case 'help':
      return <HelpImproveQuestion onAccept={accept} onUnsub={onDecline} />;
    case 'analysing':
      return <AnalyzeProfileLoading onFinish={accept} />;
    case 'analysis':
      return <AnalyzeProfileResult onAccept={accept} />;
    case 'improvement':
      return (
        <ProfileImprovement onAccept={() => leaveFor(() => navigation.navigate('EditMyProfile'))} />
      );
    // The cases above use up the other names, so `panel` is narrowed to the three pause offers
    // here. A new panel needs its own case, or it ends up in this lookup.
    default: {
      const offer = PAUSE_OFFERS[panel];
      return (
        <PauseOffer
          isBusy={isBusy}
          isFinished={flow.isFinishedPause}
          offer={offer}
          onDecline={onDecline}
          onLearnMore={() => openPauseTerms(offer.question)}
          onPause={() => waitFor(requests.pause(offer.kind))}
        />
      );
    }
  }
}
