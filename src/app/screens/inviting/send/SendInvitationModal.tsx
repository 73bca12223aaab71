/*
 * Lays out the invitation window: the member's name, the liked part if there is one, the message
 * field and the send panel. The hook useSendInvitation owns the text, the lock on the buttons and
 * the current problem, and this component only passes them down and hands typing and presses back.
 * A problem takes one of two ways: a missing message becomes a line in the panel, contact details
 * open the sheet. Both read the same value, so they can't show together.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, type TextInput as NativeInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TextInput } from '@/app/components/fields/TextInput';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useKeyboardReturn } from '@/app/hooks/use-keyboard-return';
import type { ModalComponentProps } from '@/app/modals/host/types';
import { windowsGone } from '@/app/navigation/open-windows';
import { SPACING, STYLES } from '@/app/theme';
import { fetchPlayer } from '@/platform/animation';
import { openKeyboard } from '@/platform/keyboard';
import { KeyboardScroll } from '@/platform/keyboard-scroll';
import { useScreenSize } from '@/platform/screen';

import { InvitationSendPanel, PANEL_HEIGHT } from './InvitationSendPanel';
import { LikedPart } from './LikedPart';
import { ProtectAccountSheet } from './ProtectAccountSheet';
import { useSendInvitation } from './use-send-invitation';

/** Invites a member with a like or a super like, and with a few words. */
export function SendInvitationModal({ params, onDismiss }: ModalComponentProps<'sendInvitation'>) {
  const { getDico } = useDictionary();
  const { top } = useSafeAreaInsets();
  // The field grows with its text up to 0.3 of this height: on a screen 800 high it stops at 240.
  const { height } = useScreenSize();
  // It gets onDismiss because the hook itself decides when the window closes, for instance after a
  // successful send.
  const invitation = useSendInvitation(params, onDismiss);
  // Used twice: by useKeyboardReturn, and to give the keyboard back once the sheet for contact
  // details has gone.
  const input = useRef<NativeInput>(null);
  useKeyboardReturn(input);
  // A super like is answered with an animation.
  useEffect(fetchPlayer, []);

  // The offset is the panel's height plus a gap above and below it. Taps are "handled" so that a
  // button reacts to the first press while the keyboard is open, instead of that press only
  // closing the keyboard. Where the top inset is 0, the padding falls back to SPACE_16.
  return (
    <KeyboardScroll
      bottomOffset={PANEL_HEIGHT + 2 * SPACING.SPACE_16}
      contentContainerStyle={[styles.content, { paddingTop: top || SPACING.SPACE_16 }]}
      keyboardShouldPersistTaps="handled"
      style={styles.page}
    >
      <PrimaryText accessibilityRole="header" style={styles.name}>
        {params.profile.name}
      </PrimaryText>
      {params.dataReact && <LikedPart {...params.dataReact} />}
      <TextInput
        ref={input}
        activeBorderlineColor={STYLES.GREEN_500}
        containerStyle={styles.box}
        multiline
        onChangeText={invitation.write}
        placeholder={getDico('add_a_message_to_stand_out')}
        style={[styles.input, { maxHeight: 0.3 * height }]}
        testID="input-invitation-message"
        value={invitation.message}
      />
      <InvitationSendPanel
        hasNoneLeft={invitation.hasNoneLeft}
        isChat={invitation.isChat}
        onCancel={invitation.cancel}
        onSend={invitation.send}
        sending={invitation.sending}
        superLikeError={
          invitation.problem === 'noMessage' ? getDico('add_a_message_to_send_your_super_like') : ''
        }
      />
      {/* A window keeps the focus to itself until it has faded. */}
      <ProtectAccountSheet
        onDismiss={invitation.forgetProblem}
        onGone={() => void windowsGone().then(() => openKeyboard(input.current))}
        visible={invitation.problem === 'contactDetails'}
      />
    </KeyboardScroll>
  );
}

/**
 * With flexGrow the short content fills the page and can be centred, while longer content still
 * grows past it and scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: SPACING.SPACE_16,
    paddingBottom: SPACING.SPACE_16,
    paddingHorizontal: SPACING.SPACE_24,
  },
  name: { fontSize: 24, textAlign: 'center', fontFamily: STYLES.FONT_RECIFEDISPLAY_SB },
  box: { borderRadius: SPACING.SPACE_16 },
  input: { minHeight: 64, fontFamily: STYLES.FONT_WORKSANS_R, textAlignVertical: 'top' },
});
