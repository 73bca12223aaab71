import { useReduxStoreEventListener } from '@dmrdev/valtry';
import { Glyph } from '@/app/components/Glyph';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { STYLES } from '@/app/theme';

import { useChat } from '../chat-context';
import { RoundButton } from '../RoundButton';

const BLURRED = {
  label: 'yes_i_reveal_my_photo',
  testID: 'reveal-photo',
  glyph: 'eye-off',
  color: STYLES.GRENADE_500,
  ground: STYLES.GRENADE_050,
  pressed: ANALYTIC_EVENTS.CLICK_REVEAL_PHOTO_MSG,
  switched: ANALYTIC_EVENTS.PHOTO_REVEALED_MSG,
} as const;

const REVEALED = {
  label: 'yes_i_blur_my_photo',
  testID: 'unreveal-photo',
  glyph: 'eye',
  color: STYLES.GREEN_400,
  ground: STYLES.GREEN_050,
  pressed: ANALYTIC_EVENTS.CLICK_UNREVEAL_PHOTO_MSG,
  switched: ANALYTIC_EVENTS.PHOTO_UNREVEALED_MSG,
} as const;

/** For a member with blurred photos: shows them to this one partner, or blurs them again. */
export function RevealButton() {
  const { rights, openDialog } = useChat();
  const { label, testID, glyph, color, ground, pressed, switched } =
    rights.blurAvatarState === 'off' ? BLURRED : REVEALED;

  // The rights follow later: they still tell how it was before.
  useReduxStoreEventListener('photoRevealSuccess', () => LogService.sendLogAnalyticEvent(switched));

  function ask() {
    void LogService.sendLogAnalyticEvent(pressed);
    openDialog({ name: 'reveal' });
  }

  if (!rights.blurAvatarState) return null;
  return (
    <RoundButton
      color={ground}
      label={label}
      onPress={ask}
      style={{ borderRadius: 8 }}
      testID={testID}
    >
      <Glyph color={color} name={glyph} size={26} />
    </RoundButton>
  );
}
