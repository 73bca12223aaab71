import { StyleSheet } from 'react-native';

import type { Amount } from '@dmrdev/valtry';
import { IconInCircleBox } from '@/app/components/containers';
import { PanelText, PanelTitle } from '@/app/components/frames/Panel';
import { CenterInfoModal } from '@/app/components/modals/shells/CenterInfoModal';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconPause } from '@/app/icons/illustrations/subscription';
import { SPACING, STYLES } from '@/app/theme';

interface InforPauseProps {
  visible: boolean;
  onDismiss: () => void;
  /** How long a pause lasts at least. */
  days?: Amount;
}

/** Says that the pause can't be ended yet. */
export function InforPause({ days, ...window }: InforPauseProps) {
  const { getDico } = useDictionary();
  return (
    <CenterInfoModal
      {...window}
      btnText="close"
      contentContainerStyle={styles.content}
      hiddenIconClose
    >
      <IconInCircleBox color={STYLES.GREEN_100} size={64}>
        <IconPause color={STYLES.GREEN_600} />
      </IconInCircleBox>
      <PanelTitle>{getDico('pause_18_subscription')}</PanelTitle>
      <PanelText>{getDico('pause_19_subscription', { number: days || 5 })}</PanelText>
    </CenterInfoModal>
  );
}

const styles = StyleSheet.create({ content: { gap: SPACING.SPACE_16 } });
