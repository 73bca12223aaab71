/*
 * Frames the way from the pass to its cancellation in a full-screen modal with a header. `useFlow`
 * is called outside the modal's content, so the place on the way outlasts hiding. Closing sends
 * `close` and thereby goes back to the pass, while `onDismiss` alone leaves the flow where it is.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Subscription } from '@dmrdev/valtry';
import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { FullScreenModal } from '@/app/components/modals/shells/FullScreenModal';
import { useDictionary } from '@/app/hooks/use-dictionary';

import { CurrentPanel } from './CurrentPanel';
import { isOutermost } from './flow';
import { useFlow } from './use-flow';

interface MyPassModalProps {
  visible: boolean;
  onDismiss: () => void;
  subscription: Subscription | null;
}

/** The member's pass, and the way to pause or end it. Hidden, it keeps its place on that way. */
export function MyPassModal({ visible, onDismiss, subscription }: MyPassModalProps) {
  const { getDico } = useDictionary();
  const pass: Partial<Subscription> = subscription ?? {};
  const walk = useFlow(pass);
  const { flow, act } = walk;
  // It slides out with the panel that it had.
  const [shown, setShown] = useState(flow);
  // Setting state while rendering makes React render again at once, and the comparison ends that
  // after one round. While hidden, `shown` stays behind, so the jump to 'pass' on closing isn't
  // seen during the slide.
  if (visible && shown !== flow) setShown(flow);

  function close() {
    act({ type: 'close' });
    onDismiss();
  }

  // Both ways back close the modal from an outermost panel; elsewhere the flow picks the target,
  // and from 'analysis' the arrow goes to 'help' but the key to 'pass'. After a finished pause the
  // flow ignores both, which is why the header then has a blank corner for the arrow.
  function goBack(type: 'backKey' | 'backArrow') {
    if (isOutermost(flow.panel)) close();
    else act({ type });
  }

  return (
    <FullScreenModal
      onBackButtonPress={() => goBack('backKey')}
      onDismiss={onDismiss}
      style={styles.page}
      testID="modal-my-pass"
      visible={visible}
    >
      <DefaultHeader
        backTestID="pass-back"
        left={flow.isFinishedPause ? <View style={styles.corner} /> : undefined}
        onBackPress={() => goBack('backArrow')}
        right={<View style={styles.corner} />}
        title={getDico('my_pass')}
      />
      <View style={[styles.body, !visible && styles.leaving]}>
        <CurrentPanel
          {...walk}
          key={shown.panel}
          flow={shown}
          onClose={close}
          onHide={onDismiss}
          pass={pass}
          visible={visible}
        />
      </View>
    </FullScreenModal>
  );
}

const styles = StyleSheet.create({
  // The header keeps clear of the status bar itself.
  page: { paddingTop: 0 },
  body: { flex: 1 },
  leaving: { pointerEvents: 'none' },
  corner: { width: 24 },
});
