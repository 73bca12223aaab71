import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { CenterInfoModal } from '../../modals/shells/CenterInfoModal';
import { PrimaryText } from '../../text';

interface ProfileBioDisplayProps {
  bio: string;
  canReactionInvitation?: boolean;
  /** Stands at the bottom right while the member can react. */
  reactProfileComponent?: ReactNode;
}

/** A member's words about themselves, as a card. */
export function ProfileBioDisplay(props: ProfileBioDisplayProps) {
  const { getDico } = useDictionary();
  return (
    <View style={bioCard} testID="profile-bio-display">
      <PrimaryText color={STYLES.NEUTRAL_BLUE_600} size={14}>
        {getDico('description_edit_82_my_profile')}
      </PrimaryText>
      <BioText key={props.bio} bio={props.bio} />
      {props.canReactionInvitation && (
        <View style={styles.reaction}>{props.reactProfileComponent}</View>
      )}
    </View>
  );
}

const TALLEST = 105;

/** Cut to three lines when it is long. It is measured once: another text needs another `key`. */
export function BioText({ bio }: { bio: string }) {
  const { getDico } = useDictionary();
  const [isLong, setIsLong] = useState(false);
  const [isWholeShown, setIsWholeShown] = useState(false);
  return (
    <>
      <PrimaryText
        numberOfLines={isLong ? 3 : undefined}
        onLayout={({ nativeEvent }) => setIsLong(isLong || nativeEvent.layout.height > TALLEST)}
        style={styles.bio}
      >
        {bio.trim()}
      </PrimaryText>
      {isLong && (
        <>
          <Touchable hitSlop={12} onPress={() => setIsWholeShown(true)} style={styles.more}>
            <PrimaryText color={STYLES.GREEN_600} fontFamily={STYLES.FONT_WORKSANS_SB} size={14}>
              {getDico('see_more')}
            </PrimaryText>
          </Touchable>
          <FullBio
            bio={bio.trim()}
            onDismiss={() => setIsWholeShown(false)}
            visible={isWholeShown}
          />
        </>
      )}
    </>
  );
}

export function FullBio({
  bio,
  ...window
}: {
  bio: string;
  visible: boolean;
  onDismiss: () => void;
}) {
  const { getDico } = useDictionary();
  return (
    <CenterInfoModal {...window} contentContainerStyle={styles.whole} showAction={false}>
      <PrimaryText accessibilityRole="header" fontFamily={STYLES.FONT_WORKSANS_SB}>
        {getDico('description_edit_82_my_profile')}
      </PrimaryText>
      <PrimaryText lineHeight={24}>{bio}</PrimaryText>
    </CenterInfoModal>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: SPACING.SPACE_8,
    paddingVertical: SPACING.SPACE_16,
    paddingHorizontal: SPACING.SPACE_24,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: SPACING.SPACE_16,
    borderColor: STYLES.NEUTRAL_BLUE_100,
    backgroundColor: STYLES.WHITE,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.08)',
  },
  bio: { fontSize: 20, lineHeight: 26, fontFamily: STYLES.FONT_WORKSANS_SB },
  more: { alignSelf: 'flex-start' },
  reaction: { alignSelf: 'flex-end' },
  whole: { alignItems: 'stretch', gap: SPACING.SPACE_12 },
});

export const bioCard = styles.card;
