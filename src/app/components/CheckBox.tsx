import { useEffect, useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { widthPercentageToDP } from '@/app/helpers/screen';
import type { IconProps } from '@/app/icons/engine';
import { IconCheckMyProfile } from '@/app/icons/navigation';
import { STYLES } from '@/app/theme';
import { Touchable, type TouchableProps } from '@/platform/touchable';

interface CheckBoxProps extends Pick<TouchableProps, 'accessibilityLabel' | 'hitSlop' | 'testID'> {
  isCheck?: boolean;
  /** The parent owns the state. */
  isChildrent?: boolean;
  onPressCheck?: () => void;
  customStyleWrap?: StyleProp<ViewStyle>;
  customStyleSelected?: StyleProp<ViewStyle>;
  /** A form field that follows the box. */
  input?: { value?: unknown; onChange?: (value: boolean) => void };
  checkedIconColor?: string;
  customStyleIcon?: IconProps;
}

export function CheckBox({
  isCheck = false,
  isChildrent = false,
  onPressCheck,
  customStyleWrap,
  customStyleSelected,
  input,
  checkedIconColor,
  customStyleIcon,
  hitSlop = 12,
  ...pressable
}: CheckBoxProps) {
  const [own, setOwn] = useState(typeof input?.value === 'boolean' ? input.value : isCheck);
  const isChecked = isChildrent ? isCheck : own;

  useEffect(() => {
    if (input && input.value !== isChecked) input.onChange?.(isChecked);
  }, [input, isChecked]);

  function toggle() {
    if (!isChildrent) setOwn(!own);
    onPressCheck?.();
  }

  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      activeOpacity={1}
      hitSlop={hitSlop}
      onPress={toggle}
      style={[styles.box, customStyleWrap, isChecked && customStyleSelected]}
      {...pressable}
    >
      {isChecked && (
        <IconCheckMyProfile
          color={checkedIconColor || STYLES.WHITE}
          height={TICK}
          width={TICK}
          {...customStyleIcon}
        />
      )}
    </Touchable>
  );
}

const SIZE = widthPercentageToDP(7.5);
const TICK = widthPercentageToDP(3.5);

const styles = StyleSheet.create({
  box: {
    width: SIZE,
    height: SIZE,
    borderRadius: widthPercentageToDP(1.5),
    borderWidth: 1,
    borderColor: STYLES.WHITE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
