import { useNavigation } from '@react-navigation/native';

import type { Subscription } from '@dmrdev/valtry';
import type { ScreenProps } from '@/app/navigation';
import { openTab } from '@/app/navigation/shortcuts';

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
  pass: Partial<Subscription>;
  /** The next opening shows the pass. */
  onClose: () => void;
  /** The next opening shows this panel again. */
  onHide: () => void;
}

/** Gives the panel whose turn it is the meaning of its buttons. */
export function CurrentPanel({ flow, act, waitFor, pass, onClose, onHide }: CurrentPanelProps) {
  const navigation = useNavigation<ScreenProps<'Settings'>['navigation']>();
  const requests = usePassRequests();
  const { panel, isBusy } = flow;

  const accept = () => act({ type: 'accept' });
  const onSubmit = (text: string) => void act({ type: 'accept', text });
  const onDecline = () => void act({ type: 'decline' });

  async function acceptIfDone(request: Promise<boolean>) {
    if (await waitFor(request)) await accept();
  }

  async function leaveFor(open: () => void) {
    await accept();
    onHide();
    open();
  }

  function withdraw() {
    onClose();
    void requests.withdraw();
  }

  function openPauseTerms(question: number) {
    onHide();
    navigation.navigate('TermOfUsePauseSubscription', {
      question,
      fromLearnMore: true,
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
          onResume={() => waitFor(requests.resume())}
          onWithdraw={withdraw}
          pass={pass}
        />
      );
    case 'typedWord':
      return (
        <ConfirmUnsubscribe
          isBusy={isBusy}
          onCancel={onHide}
          onConfirm={() => acceptIfDone(requests.cancel(flow.feedbackId))}
        />
      );
    case 'cancelled':
      return <Cancelled onClose={onClose} />;
    case 'reasons':
      return (
        <FirstQuestion
          canPauseSubscription={Boolean(pass.canPauseSubscription)}
          isBusy={isBusy}
          onSubmit={(reason, text) => act({ type: 'reason', reason, text })}
        />
      );
    case 'dislike':
      return <DontLikeFollowupQuestion isBusy={isBusy} onSubmit={onSubmit} />;
    case 'story':
      return <FindSomeoneFeedback isBusy={isBusy} onSubmit={onSubmit} />;
    case 'areYouSure':
      return <FeedBackOrUnsub onStay={accept} onUnsub={onDecline} />;
    case 'liked':
      return <FeedBack isBusy={isBusy} onSubmit={onSubmit} />;
    case 'gift':
      return (
        <IncentiveInteractionsOffer
          isBusy={isBusy}
          onAccept={() => acceptIfDone(requests.claimGift())}
          onDecline={onDecline}
        />
      );
    case 'giftTaken':
      return (
        <IncentiveInteractionsSuccess onContinue={() => leaveFor(() => openTab('MyAccount'))} />
      );
    case 'help':
      return <HelpImproveQuestion isBusy={isBusy} onAccept={accept} onUnsub={onDecline} />;
    case 'analysing':
      return <AnalyzeProfileLoading onFinish={accept} />;
    case 'analysis':
      return <AnalyzeProfileResult onAccept={accept} />;
    case 'improvement':
      return (
        <ProfileImprovement
          isBusy={isBusy}
          onAccept={() => leaveFor(() => navigation.navigate('EditMyProfile'))}
        />
      );
    default: {
      const offer = PAUSE_OFFERS[panel];
      return (
        <PauseOffer
          isBusy={isBusy}
          isFinished={flow.isFinishedPause}
          offer={offer}
          onDecline={onDecline}
          onLearnMore={() => openPauseTerms(offer.question)}
          onPause={() => acceptIfDone(requests.pause(offer.kind))}
        />
      );
    }
  }
}
