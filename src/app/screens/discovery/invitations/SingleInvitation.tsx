import { StyleSheet, View } from 'react-native';

import type { ContactRequest } from '@dmrdev/valtry';
import { Avatar } from '@/app/components/portraits/Avatar';
import { atSize } from '@/app/helpers/at-size';
import { SPACING } from '@/app/theme';

import { getInvitationType, INVITATION_TYPES } from './highlighted';
import { Quote } from './Quote';
import { ReactedContent } from './ReactedContent';
import { ReactionBubble } from './ReactionBubble';
import { useSenderBlur } from './use-sender-blur';

interface SingleInvitationProps {
  invitation: ContactRequest;
  withName: boolean;
}

/** Who wrote, what they reacted to and their words; or who accepted the member's own. */
export function SingleInvitation({ invitation, withName }: SingleInvitationProps) {
  const { from, message, reaction } = invitation;
  const blurRadius = useSenderBlur();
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
        <Quote text={message} />
      ) : (
        <>
          <ReactionBubble invitation={invitation} withName={withName} />
          {reaction && <ReactedContent reaction={reaction} />}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SPACING.SPACE_12, marginVertical: SPACING.SPACE_24 },
});
