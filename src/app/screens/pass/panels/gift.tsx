import { ActionButton } from '@/app/components/buttons/ActionButton';
import { Panel, PanelCard, PanelText } from '@/app/components/frames/Panel';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';

import { Face } from '../Face';

const GIFT = { boost_count: 3, invitation_count: 5 };

const CARDS = [
  { count: GIFT.boost_count, text: 'incentive_interactions_boost_card' },
  { count: GIFT.invitation_count, text: 'incentive_interactions_invitation_card' },
];

interface OfferProps {
  isBusy: boolean;
  onAccept: () => void;
  onDecline: () => void;
}

export function IncentiveInteractionsOffer({ isBusy, onAccept, onDecline }: OfferProps) {
  const { getDico } = useDictionary();
  return (
    <Panel
      actions={
        <>
          <ActionButton isBusy={isBusy} label="incentive_interactions_accept" onPress={onAccept} />
          <ActionButton
            disabled={isBusy}
            kind="plain"
            label="incentive_interactions_decline"
            onPress={onDecline}
          />
        </>
      }
      picture={<Face />}
      text={getDico('incentive_interactions_subtitle')}
      title={getDico('incentive_interactions_title')}
    >
      {CARDS.map(({ count, text }) => (
        <PanelCard key={text}>
          <PanelText color={STYLES.GOLD_600} fontFamily={STYLES.FONT_RECIFEDISPLAY_B} size={32}>
            {String(count).padStart(2, '0')}
          </PanelText>
          <PanelText>{getDico(text)}</PanelText>
        </PanelCard>
      ))}
    </Panel>
  );
}

export function IncentiveInteractionsSuccess({ onContinue }: { onContinue: () => void }) {
  const { getDico } = useDictionary();
  return (
    <Panel
      actions={<ActionButton label="i_continue" onPress={onContinue} />}
      picture={<Face isHappy />}
      text={getDico('incentive_interactions_success_body', GIFT).replaceAll('/n', '\n')}
      title={getDico('incentive_interactions_success_title')}
    />
  );
}
