import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, type ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { useLater } from '@/app/hooks/use-later';
import { useOnChange } from '@/app/hooks/use-on-change';
import { STYLES } from '@/app/theme';

import { SlidingWindow } from '../../modals/shells/SlidingWindow';

export interface FilterModalProps {
  visible: boolean;
  /** The back key was pressed or a call was taken. Without it, neither closes the page. */
  onDismiss?: () => void;
  /** The member went to another screen, or the app leads there. */
  onLeave?: () => void;
  onModalHide?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

const AFTER_TAKING_A_CALL = 1000;

/** The page of a field's editor. It slides in from the right; what it holds brings the back arrow. */
export function FilterModal({
  visible,
  onDismiss,
  onLeave = onDismiss,
  ...page
}: FilterModalProps) {
  return (
    <SlidingWindow
      from="right"
      onClose={onLeave}
      onHide={page.onModalHide}
      onRequestClose={() => onDismiss?.()}
      testID={page.testID}
      visible={visible}
    >
      {visible && <GiveWay onDismiss={onDismiss} onLeave={onLeave} />}
      <KeyboardAvoidingView behavior="padding" style={[styles.page, page.containerStyle]}>
        {page.children}
      </KeyboardAvoidingView>
    </SlidingWindow>
  );
}

/** An open page lies over every screen, so it must go when the member has gone on. */
function GiveWay({ onDismiss, onLeave }: Pick<FilterModalProps, 'onDismiss' | 'onLeave'>) {
  const later = useLater();
  const navigation = useContext(NavigationContext);
  const isCallTaken = useSelector(
    (state: ApplicationState) => state.currentCall.data?.call?.action === 'accept_response',
  );
  useOnChange(isCallTaken, () => {
    if (isCallTaken && onDismiss) later(onDismiss, AFTER_TAKING_A_CALL);
  });
  const leave = useEffectEvent(() => onLeave?.());
  useEffect(() => navigation?.addListener('blur', () => leave()), [navigation]);
  return null;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: STYLES.WHITE } });
