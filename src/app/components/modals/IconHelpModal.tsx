import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { WEB_URL } from '@/app/constants/links';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconHelp } from '@/app/icons/navigation';
import { inAppBrowser } from '@/platform/in-app-browser';
import { Touchable } from '@/platform/touchable';

interface IconHelpModalProps {
  styleButton?: StyleProp<ViewStyle>;
  /** In place of the question mark. */
  icon?: ReactNode;
  isFullBackgroundIconHelp?: boolean;
  loading?: boolean;
  onOpenHelpLink?: () => void;
}

/** The help button of the headers. */
export function IconHelpModal({
  styleButton,
  icon,
  isFullBackgroundIconHelp,
  loading,
  onOpenHelpLink,
}: IconHelpModalProps) {
  const { getDico } = useDictionary();
  const openHelp = async () => {
    if (await inAppBrowser.open(`${WEB_URL.PROD}/help`)) onOpenHelpLink?.();
  };
  return (
    <Touchable
      accessibilityLabel={getDico('help')}
      disabled={loading}
      hitSlop={15}
      onPress={openHelp}
      style={[styles.button, styleButton]}
      testID="help-button"
    >
      {icon ?? <IconHelp isFullBackground={isFullBackgroundIconHelp} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    borderRadius: 1000,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
