/*
 * Shows a centred notice with a user icon, a title and a line of explanation, all fixed here. The
 * owner decides only when it is visible and what happens on dismissal.
 */
import { StyleSheet } from 'react-native';

import { Centered } from '@/app/components/containers';
import { Glyph } from '@/app/components/Glyph';
import { CenterInfoModal } from '@/app/components/modals/shells/CenterInfoModal';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconUser } from '@/app/icons/navigation';
import { LIGHT_COLORS, STYLES } from '@/app/theme';

/**
 * These props are spread into the modal before its other ones, so the texts, the icon and the test
 * ID set here would win over anything of the same name.
 */
interface ProfileUnavailableModalProps {
  visible: boolean;
  onDismiss: () => void;
}

/** Says that a member has left, or no longer shows themselves. */
export function ProfileUnavailableModal(props: ProfileUnavailableModalProps) {
  const { getDico } = useDictionary();
  return (
    <CenterInfoModal
      {...props}
      btnText="close"
      icon={
        <Centered style={styles.disc}>
          <IconUser height={36} width={36} />
          <Centered style={styles.badge}>
            <Glyph color={LIGHT_COLORS.WHITE} name="close" size={14} />
          </Centered>
        </Centered>
      }
      testID="profile-unavailable"
      title={getDico('description_4_invitation')}
      titleStyle={styles.title}
    >
      <PrimaryText textAlign="center">{getDico('description_5_invitation')}</PrimaryText>
    </CenterInfoModal>
  );
}

/**
 * Each radius is half the width, which makes circles of the 80 point disc and the 24 point badge.
 * The badge is placed absolutely in the lower right corner of the disc, so it takes no room and
 * leaves the user icon centred.
 */
const styles = StyleSheet.create({
  disc: { width: 80, height: 80, borderRadius: 40, backgroundColor: STYLES.NEUTRAL_BLUE_100 },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: STYLES.GRENADE_500,
  },
  title: { fontSize: 20, lineHeight: 26 },
});
