import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { IconInCircleBox } from '@/app/components/containers';
import { Link } from '@/app/components/Link';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useWasOpened } from '@/app/hooks/use-was-opened';
import { IconPause } from '@/app/icons/illustrations/subscription';
import { NavigationService } from '@/app/navigation/navigation-service';
import { windowsGone } from '@/app/navigation/open-windows';
import { SPACING, STYLES } from '@/app/theme';

import { CenterInfoModal } from '@/app/components/modals/shells/CenterInfoModal';

interface NoticeProps {
  visible: boolean;
  onDismiss: () => void;
}

/** In place of the offers while the member's subscription is paused. */
export function RedirectToResumeSubscription({ visible, onDismiss }: NoticeProps) {
  const { getDico } = useDictionary();
  const end = useSelector(
    (state: ApplicationState) => state.subscription.data?.dateEndPauseSubscription,
  );
  if (!useWasOpened(visible)) return null;
  const end_date = end ? dayjs.unix(Number(end)).format('YYYY-MM-DD HH:mm:ss') : '';

  async function openSubscription() {
    onDismiss();
    await windowsGone();
    NavigationService.navigate('Settings', { hash: 'resume-subscription' });
  }

  return (
    <CenterInfoModal
      btnText="pause_27_subscription"
      containerStyle={styles.card}
      contentContainerStyle={styles.content}
      hiddenIconClose
      onDismiss={onDismiss}
      onPress={openSubscription}
      SubButton={
        <Link
          accessibilityRole="button"
          onPress={onDismiss}
          style={styles.later}
          text={getDico('pause_28_subscription')}
          textStyle={styles.laterText}
        />
      }
      visible={visible}
    >
      <IconInCircleBox color={STYLES.GREEN_200} size={64}>
        <IconPause color={STYLES.GREEN_500} height={20} width={20} />
      </IconInCircleBox>
      <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} size={20} textAlign="center">
        {getDico('pause_18_subscription')}
      </PrimaryText>
      <PrimaryText color={STYLES.NEUTRAL_BLUE_600} textAlign="center">
        {getDico('pause_26_subscription', { end_date })}
      </PrimaryText>
    </CenterInfoModal>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: SPACING.SPACE_16 },
  content: { gap: SPACING.SPACE_16 },
  later: { paddingTop: SPACING.SPACE_24 },
  laterText: { color: STYLES.GREEN_500, fontFamily: STYLES.FONT_WORKSANS_SB },
});
