import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { MAN, selectIsWoman, WOMAN, type ContactRequest } from '@dmrdev/valtry';
import { Row } from '@/app/components/containers';
import { Avatar } from '@/app/components/portraits/Avatar';
import { PrimaryText } from '@/app/components/text';
import { atSize } from '@/app/helpers/at-size';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

import { INVITATION_TYPES, type InvitationType } from './highlighted';
import { useSenderBlur } from './use-sender-blur';

interface SeveralInvitationsProps {
  invitations: readonly ContactRequest[];
  type: InvitationType;
}

/** How many there are, behind the faces of the first. */
export function SeveralInvitations({ invitations, type }: SeveralInvitationsProps) {
  const { getDico } = useDictionary();
  const count = invitations.length;
  return (
    <Row style={styles.box}>
      <StackedAvatars senders={invitations.slice(0, 3).map(({ from }) => from)} />
      <PrimaryText lineHeight={22} style={styles.text}>
        {type === INVITATION_TYPES.ACCEPTED
          ? getDico('multi_invitations_accpeted', { count })
          : getDico('invites_received', { count: `+${count}` })}
      </PrimaryText>
    </Row>
  );
}

const FACE = 40;
const SHIFT = 5;

function StackedAvatars({ senders }: { senders: ContactRequest['from'][] }) {
  const blurRadius = useSenderBlur();
  const side = useSelector(selectIsWoman) ? MAN : WOMAN;
  const size = FACE + SHIFT * (senders.length - 1);
  return (
    <View style={{ width: size, height: size }}>
      {senders.map((sender, i) => (
        <View
          key={i}
          style={[
            styles.face,
            { bottom: SHIFT * i, right: SHIFT * i, zIndex: 5 - i, opacity: 1 - 0.2 * i },
          ]}
        >
          {sender && (
            <Avatar
              blurRadius={blurRadius}
              borderRadius={8}
              entity={side}
              size={FACE}
              thumbnail={atSize(sender.thumbnail, FACE)}
            />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: SPACING.SPACE_12,
    marginVertical: SPACING.SPACE_48,
    paddingVertical: SPACING.SPACE_16,
    paddingLeft: 54,
    paddingRight: SPACING.SPACE_32,
    borderRadius: SPACING.SPACE_32,
    justifyContent: 'center',
    backgroundColor: STYLES.SAPPHIRE_100,
  },
  text: { flexShrink: 1, fontFamily: STYLES.FONT_WORKSANS_M },
  face: { position: 'absolute', borderRadius: 8, overflow: 'hidden' },
});
