/*
 * Holds the pop-up notices about photos: what a visible photo gains, the photo rules, and the
 * refusal to delete a profile picture. Each fills the same modal shell with its own texts and
 * styles. None keeps state: the caller opens them through `visible` and has to lower it when
 * `onDismiss` is called.
 */
import { StyleSheet, View } from 'react-native';

import { IconInBox } from '@/app/components/containers';
import { CenterInfoModal } from '@/app/components/modals/shells/CenterInfoModal';
import { ListRulePhotos } from '@/app/components/photos/ListRulePhotos';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconCheckCircle } from '@/app/icons/navigation';
import { IconPhotoMyProfile } from '@/app/icons/settings';
import { SPACING, STYLES } from '@/app/theme';

interface NoticeProps {
  visible: boolean;
  onDismiss: () => void;
}

/**
 * Kept outside the components, so that the notices using it pass the same object at each render.
 */
const CROSS = { size: 21 };

/**
 * Dictionary keys, drawn in this order. Each doubles as the React key of its row, so they have to
 * differ.
 */
const GAINS = [
  'you_will_receive_more_replies_to_your_messages',
  'your_profile_will_be_much_more_visible',
  'your_profile_will_reach_top_of_search_results',
];

/**
 * The emoji in each row is hidden from screen readers, which would otherwise read it out before
 * every gain.
 */
export function CongratulateModal(props: NoticeProps) {
  const { getDico } = useDictionary();
  return (
    <CenterInfoModal
      {...props}
      btnTestID="btn-understand-congratulate"
      contentContainerStyle={styles.lines}
      icon={<IconCheckCircle color={STYLES.GREEN_500} height={42} width={42} />}
      propCloseIcon={CROSS}
      testID="modal-congratulate"
      title={getDico('what_you_gain_by_making_your_photos_visible')}
    >
      {GAINS.map((gain) => (
        <View key={gain} style={styles.row}>
          <PrimaryText aria-hidden>🎉</PrimaryText>
          <PrimaryText style={styles.gain}>{getDico(gain)}</PrimaryText>
        </View>
      ))}
    </CenterInfoModal>
  );
}

/**
 * `btnText` goes to the shell untranslated, while the title is translated here before it is
 * passed.
 */
export function PhotoRulesModal(props: NoticeProps) {
  const { getDico } = useDictionary();
  return (
    <CenterInfoModal
      {...props}
      btnText="got_it"
      contentContainerStyle={styles.lines}
      title={getDico('your_pictures')}
      titleStyle={styles.closeTitle}
    >
      <PrimaryText size={14} textAlign="center">
        {getDico('rule_your_photo')}
      </PrimaryText>
      <ListRulePhotos contentContainerStyle={styles.rules} />
    </CenterInfoModal>
  );
}

/**
 * The second style is laid over `lines`: the box adds padding and a border, and the stretch and
 * the gap remain.
 */
export function AlertDeletePhoto(props: NoticeProps) {
  const { getDico } = useDictionary();
  return (
    <CenterInfoModal
      {...props}
      contentContainerStyle={[styles.lines, styles.box]}
      icon={
        <IconInBox>
          <IconPhotoMyProfile />
        </IconInBox>
      }
      propCloseIcon={CROSS}
      title={getDico('you_can_not_delete_your_profile_picture')}
    >
      {['des_1_force_photo', 'des_2_force_photo'].map((text) => (
        <PrimaryText key={text} lineHeight={20} size={14} textAlign="center">
          {getDico(text)}
        </PrimaryText>
      ))}
    </CenterInfoModal>
  );
}

/**
 * `gain` takes the width left beside the emoji, so a long text wraps within its row.
 */
const styles = StyleSheet.create({
  lines: { alignItems: 'stretch', gap: SPACING.SPACE_16 },
  rules: { marginTop: 14 },
  row: { flexDirection: 'row', gap: SPACING.SPACE_12 },
  gain: { flex: 1 },
  closeTitle: { marginTop: 0, marginBottom: SPACING.SPACE_8 },
  box: {
    padding: SPACING.SPACE_16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: STYLES.NEUTRAL_BLUE_100,
  },
});
