import type { StyleProp, ViewStyle } from 'react-native';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconBackMyAccount } from '@/app/icons/navigation';
import { STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { Glyph, type GlyphName } from './Glyph';

interface BackProps {
  onPress?: () => void;
  color?: string;
  /** A cross or another sign in place of the arrow. */
  iconName?: GlyphName;
  size?: number;
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function Back({
  onPress,
  color = STYLES.NEUTRAL_BLUE_900,
  iconName,
  size,
  hitSlop = 20,
  style,
  testID,
}: BackProps) {
  const { getDico } = useDictionary();
  return (
    <Touchable
      accessibilityLabel={getDico(iconName?.startsWith('close') ? 'close' : 'back')}
      hitSlop={hitSlop}
      onPress={onPress}
      style={style}
      testID={testID ?? 'icon-back'}
    >
      {iconName ? (
        <Glyph name={iconName} size={size || 28} color={color || STYLES.WHITE} />
      ) : (
        <IconBackMyAccount color={color} />
      )}
    </Touchable>
  );
}
