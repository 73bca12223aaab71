/*
 * Shows the tips that `chooseTips` picks from the number of photos and the profile's score. It
 * yields ids, which the table of texts turns into a title and an advice for each card. Nothing is
 * fetched: both figures come from the member's own profile in the store.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { ActionButton } from '@/app/components/buttons/ActionButton';
import { Panel, PanelCard, PanelText } from '@/app/components/frames/Panel';
import { heightPercentageToDP } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';

import { Face } from '../Face';
import { chooseTips, type TipId } from '../rules';
import { ExamplePhotos, PHOTO_ADVICE } from './ExamplePhotos';

/**
 * Deleted photos stay in the list with their state, so the plain length would count too many:
 * three photos with one 'DELETED' give 2.
 */
const countPhotos = ({ monprofil }: ApplicationState) =>
  monprofil.photos.filter(({ state }) => state !== 'DELETED').length;

export function AnalyzeProfileResult({ onAccept }: { onAccept: () => void }) {
  const { getDico } = useDictionary();
  const count = useSelector(countPhotos);
  // Rounded up for display, but only after `toFixed(6)` has cut the floating-point remainder: 0.55
  // would otherwise show as 56, while 0.551 still rightly gives 56. A missing score shows as 0,
  // yet `chooseTips` receives it as it is.
  const score = useSelector((state: ApplicationState) => state.monprofil.monprofil.score);
  // 0.55 times 100 is a hair above 55.
  const percen = Math.ceil(Number(((score ?? 0) * 100).toFixed(6)));
  // The `Record` makes the compiler ask for texts whenever a `TipId` is added. All of them are
  // built on each render, though only the chosen ones are drawn.
  const tips: Record<TipId, [title: string, content: string]> = {
    profile_complete: [
      getDico('your_profile_filled_at', { percen }),
      getDico('complete_your_profile_100_percen'),
    ],
    not_full_photos: [
      getDico('you_have_x_photos_on_profile', { count }),
      getDico('you_can_add_more_photos'),
    ],
    choosing_photos: [getDico('choose_right_photos'), getDico(...PHOTO_ADVICE)],
    personalize_message: [
      getDico('personalize_your_message'),
      getDico('personalize_message_advice'),
    ],
  };
  return (
    <Panel
      actions={<ActionButton label="continue" onPress={onAccept} testID="btn-analysis-continue" />}
      picture={<Face isHappy />}
      text={getDico('follow_tips_to_get_interractions', { number: 7 })}
      title={getDico('your_personalize_analys')}
    >
      {chooseTips(count, score).map((id) => (
        <PanelCard key={id} style={styles.tip}>
          <PanelText fontFamily={STYLES.FONT_WORKSANS_M} size={14}>
            {tips[id][0]}
          </PanelText>
          <PanelText color={STYLES.NEUTRAL_BLUE_900} fontFamily={STYLES.FONT_WORKSANS_SB} size={16}>
            {tips[id][1]}
          </PanelText>
          {id === 'choosing_photos' && <ExamplePhotos size={heightPercentageToDP(9)} />}
        </PanelCard>
      ))}
    </Panel>
  );
}

const styles = StyleSheet.create({
  tip: { borderRadius: 12, borderColor: STYLES.NEUTRAL_BLUE_200 },
});
