import { StyleSheet, View } from 'react-native';

import type { ContactRequest } from '@dmrdev/valtry';
import { Avatar, PrimaryText } from '@/app/components';
import { SPACING, STYLES } from '@/app/theme';

import { atSize } from '../photo/at-size';
import { getInvitationType, INVITATION_TYPES } from './highlighted';
import { ReactedContent } from './ReactedContent';
import { ReactionBubble } from './ReactionBubble';
import { useIsPremium, useSenderBlur } from './use-sender-blur';

interface SingleInvitationProps {
  invitation: ContactRequest;
  withName: boolean;
}

/** Who wrote, what they reacted to, and their words, which a member without a pass can't read. */
export function SingleInvitation({ invitation, withName }: SingleInvitationProps) {
  const { from, message, reaction } = invitation;
  const blurRadius = useSenderBlur();
  const isPremium = useIsPremium();
  return (
    <View style={styles.column}>
      {from?.thumbnail && (
        <Avatar
          blurRadius={blurRadius}
          borderRadius={32}
          size={64}
          thumbnail={atSize(from.thumbnail, 64)}
        />
      )}
      {getInvitationType([invitation]) === INVITATION_TYPES.ACCEPTED ? (
        <Quote isHidden={!isPremium} text={message} />
      ) : (
        <>
          <ReactionBubble invitation={invitation} withName={withName} />
          {reaction && <ReactedContent reaction={reaction} />}
        </>
      )}
    </View>
  );
}

/** Up to five lines of somebody's words. */
export const Quote = ({ text, isHidden }: { text?: string; isHidden?: boolean }) =>
  text ? (
    <View style={styles.quote}>
      <PrimaryText
        aria-hidden={isHidden}
        fontStyle="italic"
        isBlur={isHidden}
        numberOfLines={5}
        size={14}
      >
        {text}
      </PrimaryText>
    </View>
  ) : null;

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SPACING.SPACE_12 },
  quote: {
    alignSelf: 'stretch',
    padding: SPACING.SPACE_16,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: STYLES.SAPPHIRE_200,
  },
});
