import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconEye, IconEyeOff } from '@/app/icons/verification';
import { STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

/** A password is typed unseen until the member asks to see it. */
export function useSecureEntry(type?: string) {
  const [isHidden, setIsHidden] = useState(type === 'password');
  return { isHidden, toggle: () => setIsHidden(!isHidden) };
}

interface EyeButtonProps extends ReturnType<typeof useSecureEntry> {
  color?: string;
}

export function EyeButton({ isHidden, toggle, color = STYLES.NEUTRAL_BLUE_400 }: EyeButtonProps) {
  const { getDico } = useDictionary();
  const Icon = isHidden ? IconEye : IconEyeOff;
  return (
    <Touchable
      accessibilityLabel={getDico('password_title')}
      accessibilityRole="switch"
      aria-checked={!isHidden}
      hitSlop={8}
      onPress={toggle}
      style={styles.button}
      testID="eye-icon"
    >
      <Icon color={color} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
});
