import type { ViewProps } from 'react-native';

import { Glyph } from '@/app/components/Glyph';
import { IconGifBox, IconSend } from '@/app/icons/chat';
import { IconPickPhoto } from '@/app/icons/photos';
import { LIGHT_COLORS, STYLES } from '@/app/theme';

import { RoundButton } from '../RoundButton';

interface ButtonProps {
  /** A pale button is pressed all the same, and then says why it is pale. */
  isEnabled: boolean;
  onPress: () => void;
}

const getGround = (isEnabled: boolean) =>
  isEnabled ? STYLES.SAPPHIRE_200 : STYLES.NEUTRAL_BLUE_050;
const getInk = (isEnabled: boolean) =>
  isEnabled ? STYLES.NEUTRAL_BLUE_900 : STYLES.NEUTRAL_BLUE_400;
const BESIDE_THE_FIELD = { marginBottom: 4 };

export const PhotoButton = ({ isEnabled, onPress }: ButtonProps) => (
  <RoundButton
    color={getGround(isEnabled)}
    label="photo"
    onPress={onPress}
    style={BESIDE_THE_FIELD}
    testID="pick-photo-btn"
  >
    <IconPickPhoto color={getInk(isEnabled)} height={24} width={24} />
  </RoundButton>
);

export const GifButton = ({ isEnabled, isOpen, onPress }: ButtonProps & { isOpen: boolean }) => (
  <RoundButton
    color={getGround(isEnabled)}
    label={isOpen ? 'close' : 'message_gif'}
    onPress={onPress}
    style={BESIDE_THE_FIELD}
    testID="gif-btn"
  >
    {isOpen ? (
      <Glyph color={getInk(isEnabled)} name="close" size={20} />
    ) : (
      <IconGifBox color={getInk(isEnabled)} testID="icon-gif" />
    )}
  </RoundButton>
);

export const ClearButton = ({ onPress }: Pick<ButtonProps, 'onPress'>) => (
  <RoundButton label="clear" onPress={onPress} style={BESIDE_THE_FIELD} testID="clear">
    <Glyph color={STYLES.NEUTRAL_BLUE_700} name="close" size={18} />
  </RoundButton>
);

export const SendButton = ({ isEnabled, onPress, style }: ButtonProps & ViewProps) => (
  <RoundButton
    color={isEnabled ? LIGHT_COLORS.GREEN_500 : STYLES.NEUTRAL_BLUE_050}
    disabled={!isEnabled}
    label="send"
    onPress={onPress}
    size={48}
    style={style}
    testID="send"
  >
    <IconSend color={isEnabled ? LIGHT_COLORS.WHITE : STYLES.NEUTRAL_BLUE_400} />
  </RoundButton>
);
