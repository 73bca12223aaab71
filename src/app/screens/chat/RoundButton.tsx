import { StyleSheet } from 'react-native';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { Touchable, type TouchableProps } from '@/platform/touchable';

interface RoundButtonProps extends TouchableProps {
  /** The dictionary key of what a screen reader says. */
  label: string;
  size?: number;
  color?: string;
}

/** A disc with a sign in it. */
export function RoundButton({ label, size = 40, color, style, ...button }: RoundButtonProps) {
  const { getDico } = useDictionary();
  return (
    <Touchable
      {...button}
      accessibilityLabel={getDico(label)}
      style={[styles.disc, { width: size, height: size, backgroundColor: color }, style]}
    />
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: 100 },
});
