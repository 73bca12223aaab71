import { ActionButton } from '@/app/components/buttons/ActionButton';
import { Centered } from '@/app/components/containers';
import { Panel, PanelText, PanelTitle } from '@/app/components/frames/Panel';
import { PulsingDots } from '@/app/components/waiting/PulsingDots';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useTimeout } from '@/app/hooks/use-timeout';
import { SPACING, STYLES } from '@/app/theme';

import { Face } from '../Face';

const ANALYSING_MS = 2500;

interface HelpProps {
  onAccept: () => void;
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
      <PanelText>{getDico('we_sorry_you_not_use_app')}</PanelText>
      <PanelTitle>{getDico('we_can_help_improve_interaction')}</PanelTitle>
    </Panel>
  );
}

export function AnalyzeProfileLoading({ onFinish }: { onFinish: () => void }) {
  const { getDico } = useDictionary();
  useTimeout(onFinish, ANALYSING_MS);
  return (
    <Panel
      picture={<Face isHappy />}
      text={getDico('to_suggest_improvement')}
      title={getDico('we_analyze_your_profile')}
    >
      <Centered style={{ marginTop: SPACING.SPACE_64 }}>
        <PulsingDots color={STYLES.GREEN_500} size={10} />
      </Centered>
    </Panel>
  );
}
