import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { DialogFrame } from '../../dialog-frame';
import { Modal } from '../../modal';
import { Touchable } from '../../touchable';
import { WebSite } from '../../web-site';
import type { CardFormProps } from '../types';
import type { BankPage } from './client';

type BankWindowProps = BankPage & Pick<CardFormProps, 'colors' | 'fontFamily'>;

/** The page on which the member's bank asks whether the payment is meant. */
export function BankWindow(props: BankWindowProps & { onClose: () => void }) {
  const { url, texts, colors, fontFamily, onClose } = props;
  const words = { fontFamily, fontSize: 16, color: colors.text };
  return (
    <Modal animationType="fade" onRequestClose={onClose} transparent>
      <DialogFrame style={StyleSheet.absoluteFill}>
        <SafeAreaView style={[styles.window, { backgroundColor: colors.background }]}>
          <View style={[styles.bar, { borderColor: colors.border }]}>
            <Text role="heading" style={words}>
              {texts.bank}
            </Text>
            <Touchable hitSlop={16} onPress={onClose} testID="bank-close">
              <Text style={words}>{texts.close}</Text>
            </Touchable>
          </View>
          <WebSite title={texts.bank} uri={url} />
        </SafeAreaView>
      </DialogFrame>
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  bar: { flexDirection: 'row', justifyContent: 'space-between', padding: 16, borderBottomWidth: 1 },
});
