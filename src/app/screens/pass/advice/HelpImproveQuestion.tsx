/*
 * Holds two successive panels of the flow: the offer to help a member who is about to leave, and
 * the short wait after it is taken up. The first asks for a choice, the second moves on by itself.
 */
import { ActionButton } from '@/app/components/buttons/ActionButton';
import { Centered } from '@/app/components/containers';
import { Panel, PanelText, PanelTitle } from '@/app/components/frames/Panel';
import { PulsingDots } from '@/app/components/waiting/PulsingDots';
import { heightPercentageToDP } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useTimeout } from '@/app/hooks/use-timeout';
import { STYLES } from '@/app/theme';

import { Face } from '../Face';

/**
 * The wait has a fixed length and depends on no request; the tips are worked out when the next
 * panel renders.
 */
const ANALYSING_MS = 2500;

interface HelpProps {
  onAccept: () => void;
  /**
   * Leads on to typing the word, or for a store's pass to the notice on the pass.
   */
  onUnsub: () => void;
}

export function HelpImproveQuestion({ onAccept, onUnsub }: HelpProps) {
  const { getDico } = useDictionary();
  return (
    <Panel
      actions={
        <>
          <ActionButton label="yes_i_want_to_know" onPress={onAccept} />
          <ActionButton kind="plain" label="no_i_unsub" onPress={onUnsub} />
        </>
      }
      picture={<Face />}
    >
      <PanelText size={14}>{getDico('we_sorry_you_not_use_app')}</PanelText>
      <PanelTitle size={16}>{getDico('we_can_help_improve_interaction')}</PanelTitle>
    </Panel>
  );
}

export function AnalyzeProfileLoading({ onFinish }: { onFinish: () => void }) {
  const { getDico } = useDictionary();
  // The panel has no button, so this timer alone leads on to 'analysis'; the header's arrow leads
  // back to 'help'.
  useTimeout(onFinish, ANALYSING_MS);
  return (
    <Panel picture={<Face isHappy />}>
      <PanelTitle size={16}>{getDico('we_analyze_your_profile')}</PanelTitle>
      <PanelText size={14}>{getDico('to_suggest_improvement')}</PanelText>
      <Centered style={{ marginTop: heightPercentageToDP(10) }}>
        <PulsingDots color={STYLES.GREEN_500} size={10} />
      </Centered>
    </Panel>
  );
}
