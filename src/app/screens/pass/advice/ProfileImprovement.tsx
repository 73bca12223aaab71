/*
 * Ends the way of help with reasons to improve the profile: the advice on photos and a list of
 * what counts. Its one button leaves for the profile editor, and accepting on the way also puts
 * the flow back to the pass and empties the reason.
 */
import { ActionButton } from '@/app/components/buttons/ActionButton';
import { Panel, PanelCard, PanelPoint, PanelText, PanelTitle } from '@/app/components/frames/Panel';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconCheckSuspend } from '@/app/icons/illustrations/subscription';
import { STYLES } from '@/app/theme';

import { Face } from '../Face';
import { ExamplePhotos, PHOTO_ADVICE } from './ExamplePhotos';

/**
 * Each entry is both a dictionary key and a React key, so it must be unique. The length goes into
 * the sentence above the list: a fourth entry would make it say 4, but the 91 percent would stay
 * as written.
 */
const CRITERIA = ['presentation', 'age', 'future_project'];

export function ProfileImprovement({ onAccept }: { onAccept: () => void }) {
  const { getDico } = useDictionary();
  return (
    <Panel
      actions={<ActionButton label="i_modify_my_profile" onPress={onAccept} />}
      picture={<Face isHappy />}
    >
      <PanelTitle size={16}>{getDico('let_go_for')}</PanelTitle>
      <PanelText color={STYLES.GOLD_600} fontFamily={STYLES.FONT_RECIFEDISPLAY_B} size={32}>
        {getDico('x_more_interraction', { count: 7 })}
      </PanelText>
      <PanelCard>
        <PanelText>{getDico(...PHOTO_ADVICE)}</PanelText>
        <ExamplePhotos />
      </PanelCard>
      <PanelCard>
        <PanelText>
          {getDico('x_criteria_decisive_percen_of_single', {
            criteria: CRITERIA.length,
            percen: 91,
          })}
        </PanelText>
        {CRITERIA.map((key) => (
          <PanelPoint
            key={key}
            sign={<IconCheckSuspend height={18} width={18} />}
            text={getDico(key)}
          />
        ))}
      </PanelCard>
    </Panel>
  );
}
