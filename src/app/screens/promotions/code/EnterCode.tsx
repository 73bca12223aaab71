import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { BounceIn } from 'react-native-reanimated';

import { report } from '@dmrdev/valtry';

import { ClearButton } from '@/app/components/fields/ClearButton';
import { TextInput } from '@/app/components/fields/TextInput';
import { CardButton } from '@/app/components/modals/layouts/CardButton';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnChange } from '@/app/hooks/use-on-change';
import { IconPaste } from '@/app/icons/chat';
import { IconAlert } from '@/app/icons/navigation';
import type { ScreenProps } from '@/app/navigation/routes';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { readClipboard } from '@/platform/clipboard';
import { useScreenSize } from '@/platform/screen';
import { Touchable } from '@/platform/touchable';

import { Gift } from '../Gift';
import { PromoPage, PromoTitle } from '../PromoPage';
import { checkCode, explainRefusal, TRY_AGAIN } from './check-code';

const LONGEST = 500;

export function EnterCode({ route, navigation }: ScreenProps<'EnterCode'>) {
  const { getDico } = useDictionary();
  const { width } = useScreenSize();
  const linked = route.params?.param ?? '';
  const [code, setCode] = useState(linked);
  // A typed code is sent in capitals, a pasted one as it is.
  const [isTyped, setIsTyped] = useState(false);
  const [refusal, setRefusal] = useState<string>();
  // Only by the server: a code that failed for want of a connection can be sent again.
  const [isRejected, setIsRejected] = useState(false);
  const [isChecking, setIsChecking] = useState(false);
  const wasCleared = useRef(false);
  const isValid = code.trim() !== '' && code.length <= LONGEST;

  function changeCode(text: string, isByHand = false) {
    setCode(text);
    setIsTyped(isByHand);
    setIsRejected(false);
  }

  const isFocused = useIsFocused();
  useOnChange(isFocused, () => isFocused && changeCode(wasCleared.current ? '' : linked));
  useOnChange(linked, () => changeCode(linked));

  async function apply() {
    if (!isValid || isChecking || isRejected) return;
    setRefusal(undefined);
    setIsChecking(true);
    const sent = isTyped ? code.toUpperCase() : code;
    const offer = await checkCode(sent.trim()).catch((failure) => {
      const reason = explainRefusal(failure);
      setRefusal(reason);
      setIsRejected(reason !== TRY_AGAIN);
    });
    setIsChecking(false);
    if (offer && navigation.isFocused()) navigation.navigate('ApplyCodeSuccess', offer);
  }

  function clear() {
    wasCleared.current = true;
    changeCode('');
    setRefusal(undefined);
  }

  async function paste() {
    const text = await readClipboard().catch(report('pasting a code', ''));
    if (text) changeCode(text);
  }

  return (
    <PromoPage onClose={() => navigation.goBack()} testID="screen-enter-code">
      <Gift size={width / 2} />
      <PromoTitle color={STYLES.NEUTRAL_BLUE_900} size={22}>
        {getDico('i_have_promo_code')}
      </PromoTitle>
      <PrimaryText textAlign="center">{getDico('enter_code_description')}</PrimaryText>
      <TextInput
        autoCapitalize="characters"
        autoCorrect={false}
        containerStyle={styles.field}
        error={isRejected || code.length > LONGEST}
        errorStyle={styles.wrongField}
        mode="underline"
        onChangeText={(text) => changeCode(text, true)}
        onSubmitEditing={apply}
        placeholder={getDico('promo_code')}
        right={
          isValid ? (
            <ClearButton color={STYLES.NEUTRAL_BLUE_600} onPress={clear} />
          ) : (
            <Touchable accessibilityLabel={getDico('paste')} hitSlop={12} onPress={paste}>
              <IconPaste />
            </Touchable>
          )
        }
        style={isTyped && styles.capitals}
        testID="input-promo-code"
        value={code}
      />
      <CardButton
        disabled={!isValid || isRejected}
        isLoading={isChecking}
        onPress={apply}
        style={isRejected && styles.redButton}
        testID="btn-apply-code"
        text="apply"
      />
      {refusal && code !== '' && (
        <Animated.View entering={BounceIn.duration(500)} role="alert" style={styles.refusal}>
          <IconAlert color={STYLES.CRIMSON_500} />
          <PrimaryText size={12} style={styles.reason}>
            {getDico(refusal)}
          </PrimaryText>
        </Animated.View>
      )}
    </PromoPage>
  );
}

const styles = StyleSheet.create({
  field: { marginVertical: SPACING.SPACE_8 },
  // Only drawn so: rewriting the text would throw the cursor to the end.
  capitals: { textTransform: 'uppercase' },
  wrongField: { borderColor: STYLES.CRIMSON_500 },
  // The label keeps its dark ink in both themes.
  redButton: { borderColor: LIGHT_COLORS.CRIMSON_200, backgroundColor: LIGHT_COLORS.CRIMSON_200 },
  refusal: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_8,
    padding: SPACING.SPACE_12,
    borderRadius: 8,
    backgroundColor: STYLES.CRIMSON_050,
  },
  reason: { flex: 1 },
});
