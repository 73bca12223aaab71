import { useRecyclingState } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';

import type { Utilisateur } from '@dmrdev/valtry';
import { Glyph } from '@/app/components/Glyph';
import { Avatar } from '@/app/components/portraits/Avatar';
import { Name, Span } from '@/app/components/text';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconDeleteServiceClient } from '@/app/icons/settings';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

interface BlockedRowProps {
  member: Utilisateur;
  onPress: () => void;
  onUnblock: () => void;
  /** The list is being changed: nobody can be unblocked. */
  isLocked: boolean;
  isUnblocking: boolean;
}

export function BlockedRow({
  member,
  onPress,
  onUnblock,
  isLocked,
  isUnblocking,
}: BlockedRowProps) {
  const { getDico } = useDictionary();
  const { uuid, username, age, city, thumbnail, entity, isHijab } = member;
  const [isRevealed, reveal] = useRecyclingState(false, [uuid]);
  return (
    <View style={styles.card} testID={`blocked-${uuid}`}>
      <Touchable onPress={onPress} style={styles.member} testID="blocked-member">
        <Avatar {...{ thumbnail, entity, isHijab }} borderRadius={8} size={40} />
        <View style={styles.texts}>
          <Name numberOfLines={1}>{username}</Name>
          <Span color={STYLES.NEUTRAL_BLUE_700} numberOfLines={1} size={13}>
            {[age && `${age} ${getDico('years_old')}`, city].filter(Boolean).join(', ')}
          </Span>
        </View>
      </Touchable>
      {isRevealed ? (
        <Touchable
          accessibilityLabel={`${getDico('unblock')}: ${username}`}
          disabled={isLocked}
          onPress={onUnblock}
          style={[styles.option, styles.remove]}
          testID="btn-unblock"
        >
          {isUnblocking ? (
            <LoadingMaterialIndicator color={STYLES.GREEN_400} />
          ) : (
            <>
              <Span color={STYLES.CRIMSON_600}>{capitalize(getDico('delete'))}</Span>
              <IconDeleteServiceClient color={STYLES.CRIMSON_500} />
            </>
          )}
        </Touchable>
      ) : (
        <Touchable
          accessibilityLabel={`${getDico('options')}: ${username}`}
          onPress={() => reveal(true)}
          style={styles.option}
          testID="btn-blocked-options"
        >
          <Glyph color={STYLES.NEUTRAL_BLUE_400} name="dots-horizontal" size={24} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    marginBottom: SPACING.SPACE_8,
    overflow: 'hidden',
    borderRadius: SPACING.SPACE_12,
    backgroundColor: STYLES.WHITE,
    boxShadow: `0 1px 4px ${STYLES.SHADOW_COLOR_2}`,
  },
  member: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_12,
    padding: SPACING.SPACE_12,
  },
  texts: { flex: 1 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACE_8,
    paddingHorizontal: SPACING.SPACE_16,
  },
  remove: { minWidth: 100, backgroundColor: STYLES.CRIMSON_050 },
});
