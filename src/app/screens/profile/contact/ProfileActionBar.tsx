/*
 * Draws the buttons that close a profile, with a sentence above them when an invitation was
 * already sent and a motto beneath. The host passes a list of entries, but each is looked up by
 * its `type`, so the order on screen is fixed here and not by the list.
 */
import { StyleSheet, View } from 'react-native';

import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

import { CrossButton, PillButton } from './buttons';
import { ButtonRow, InvitationHeading } from './panel';

export interface ProfileActionButton {
  type: 'refuse' | 'invitation_sent' | 'discuss';
  action?: () => void;
  disabled?: boolean;
}

interface ProfileActionBarProps {
  name: string;
  /** An empty place keeps the skip button at its side. */
  buttons: (ProfileActionButton | null)[];
}

/** The buttons at the end of a profile. */
export function ProfileActionBar({ name, buttons }: ProfileActionBarProps) {
  const { getDico } = useDictionary();
  // Null places are passed over, and the first entry of a type wins. The result carries the prop
  // names the buttons expect, so it can be spread; undefined means that button isn't drawn.
  const find = (type: ProfileActionButton['type']) => {
    const button = buttons.find((one) => one?.type === type);
    return button && { onPress: button.action, disabled: button.disabled };
  };
  const skip = find('refuse');
  const sent = find('invitation_sent');
  const discuss = find('discuss');
  // `buttons.length` counts null places too: a lone 'refuse' entry is centred, but one followed by
  // null is not. `narrowRow` applies when neither pill is there.
  return (
    <View testID="profile-actions">
      {sent && (
        <InvitationHeading>
          {getDico('you_already_sent_an_invitation_to_user', { user: name })}
        </InvitationHeading>
      )}
      <View style={sent || discuss ? styles.row : styles.narrowRow}>
        <ButtonRow isCentred={!skip || buttons.length === 1}>
          {skip && <CrossButton {...skip} testID="skip" />}
          {sent && <PillButton {...sent} testID="invitation-sent" text={getDico('to_open')} />}
          {discuss && (
            <PillButton
              {...discuss}
              style={styles.wide}
              testID="discuss"
              text={getDico('chat_with_name', { name })}
            />
          )}
        </ButtonRow>
      </View>
      <Span style={styles.motto}>{getDico('respectful_and_kind')}</Span>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: SPACING.SPACE_24 },
  narrowRow: { paddingHorizontal: '12%' },
  wide: { flex: 1, marginRight: SPACING.SPACE_12 },
  motto: {
    marginTop: SPACING.SPACE_32,
    textAlign: 'center',
    fontFamily: STYLES.FONT_WORKSANS_I,
    color: STYLES.NEUTRAL_BLUE_700,
  },
});
