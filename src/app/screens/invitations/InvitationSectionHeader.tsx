import { StyleSheet } from 'react-native';

import { Row } from '@/app/components/containers';
import { Link } from '@/app/components/Link';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconHelp } from '@/app/icons/navigation';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { SUPER_TITLE } from './rows';

interface InvitationSectionHeaderProps {
  title?: string;
  viewLastRefuse?: () => void;
  onShowSuperInvitationDes?: () => void;
}

export function InvitationSectionHeader(props: InvitationSectionHeaderProps) {
  const { title, viewLastRefuse, onShowSuperInvitationDes } = props;
  const { getDico } = useDictionary();
  const isSuper = title === SUPER_TITLE;
  return (
    <Row style={styles.row}>
      {title && (
        <PrimaryText
          accessibilityRole="header"
          style={[isSuper ? styles.featured : styles.day, viewLastRefuse && styles.besideLink]}
        >
          {getDico(title)}
        </PrimaryText>
      )}
      {isSuper && (
        <Touchable
          accessibilityLabel={getDico('description_super_invitation_1_on_tab_chat')}
          hitSlop={20}
          onPress={onShowSuperInvitationDes}
          testID="super-invitation-help"
        >
          <IconHelp fill={STYLES.NEUTRAL_BLUE_600} height={17} isFullBackground width={17} />
        </Touchable>
      )}
      {viewLastRefuse && (
        <Link
          color={LIGHT_COLORS.GRENADE_300}
          font={STYLES.FONT_WORKSANS_M}
          onPress={viewLastRefuse}
          size={12}
          style={styles.link}
          testID="last-refusals"
          text={getDico('five_last_declines')}
        />
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { gap: SPACING.SPACE_8, paddingTop: SPACING.SPACE_8, paddingBottom: SPACING.SPACE_12 },
  featured: {
    flexShrink: 1,
    fontSize: 14,
    fontFamily: STYLES.FONT_WORKSANS_SB,
    color: STYLES.NEUTRAL_BLUE_600,
  },
  day: {
    fontSize: 12,
    lineHeight: 16,
    fontFamily: STYLES.FONT_MONTSERRAT_SB,
    textTransform: 'uppercase',
    color: STYLES.NEUTRAL_BLUE_600,
  },
  besideLink: { maxWidth: '70%' },
  link: { flexShrink: 1, marginLeft: 'auto' },
});
