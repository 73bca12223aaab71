import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { useDictionary } from '@/app/hooks/use-dictionary';

import { Face } from '../Face';
import type { Reason } from '../flow';
import { Question } from './Question';

const REASONS: [Exclude<Reason, 'other'>, string][] = [
  ['ramadan', 'pause_29_subscription'],
  ['metHere', 'i_met_someone_on_app'],
  ['metElsewhere', 'i_met_someone_other_way'],
  ['littleUse', 'i_dont_use_enough'],
  ['fewInteractions', 'i_dont_have_enough_interactions'],
  ['break', 'i_taking_break'],
  ['dislike', 'i_dont_like_app'],
];

const DISLIKES: [string, string][] = [
  ['profiles', 'unsub_dont_like_option_no_profiles'],
  ['inactive', 'unsub_dont_like_option_inactive_users'],
  ['interface', 'unsub_dont_like_option_interface'],
  ['messages', 'unsub_dont_like_option_messages'],
];

interface FirstQuestionProps {
  canPauseSubscription: boolean;
  onSubmit: (reason: Reason, text: string) => void;
}

export function FirstQuestion({ canPauseSubscription, ...question }: FirstQuestionProps) {
  const { getDico } = useDictionary();
  const isRamadan = useSelector((state: ApplicationState) =>
    Boolean(state.statistic.statistic.pauseSubscriptionRamadan),
  );
  const isListed: Partial<Record<Reason, boolean>> = {
    ramadan: canPauseSubscription && isRamadan,
    break: canPauseSubscription,
  };
  return (
    <Question
      {...question}
      answers={REASONS.filter(([reason]) => isListed[reason] ?? true)}
      isAsTyped
      placeholder={getDico('pause_5_subscription')}
      text={getDico('pause_2_subscription')}
      title={getDico('pause_1_subscription')}
    />
  );
}

interface FollowupProps {
  onSubmit: (text: string) => void;
}

export function DontLikeFollowupQuestion({ onSubmit }: FollowupProps) {
  const { getDico } = useDictionary();
  return (
    <Question
      answers={DISLIKES}
      onSubmit={(_, text) => onSubmit(text)}
      picture={<Face />}
      placeholder={getDico('unsub_dont_like_followup_placeholder')}
      title={getDico('unsub_dont_like_followup_title')}
    />
  );
}
