import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native';

import { tidyTyping } from '../../tidy-typing';
import type { CardFormProps } from '../types';
import { BankWindow } from './BankWindow';
import { findWrongFields, needsPostalCode, TIDY, type Card, type Field } from './card';
import { registerForm, type BankPage } from './client';

/** No browser should offer a real card here. */
const PLAIN: TextInputProps = { autoComplete: 'off', autoCorrect: false, spellCheck: false };

export function CardForm(props: CardFormProps) {
  const { placeholders, labels, colors, fontFamily, defaultCountry: country } = props;
  const [card, setCard] = useState<Card>({
    number: '',
    expiration: '',
    cvc: '',
    country,
    postalCode: '',
  });
  const [focused, setFocused] = useState<Field>();
  const [bankPage, showBankPage] = useState<BankPage>();
  const wrong = findWrongFields(card);

  const readCard = useEffectEvent(() => card);
  const hasBankPage = useEffectEvent(() => Boolean(bankPage));
  useEffect(() => {
    let isShown = true;
    const showsBankPage = () => isShown && hasBankPage();
    const leave = registerForm(() => ({ card: readCard(), showBankPage, showsBankPage }));
    return () => {
      isShown = false;
      leave();
    };
  }, []);

  function change(name: Field, text: string) {
    const changed = { ...card, [name]: text };
    setCard(changed);
    props.onChange({ country: changed.country, complete: !findWrongFields(changed).length });
  }

  function field(name: Field, inputMode: 'numeric' | 'text' = 'numeric') {
    const placeholder = name === 'country' ? labels.country : placeholders[name];
    const isJudged = name !== focused && (props.marksMissing || card[name] !== '');
    const isWrong = isJudged && wrong.includes(name);
    const rest = name === focused ? colors.text : colors.border;
    return (
      <TextInput
        {...PLAIN}
        accessibilityLabel={name === 'expiration' ? labels.expiration : placeholder}
        aria-invalid={isWrong}
        inputMode={inputMode}
        onBlur={() => {
          setFocused(undefined);
          change(name, TIDY[name](card[name]));
        }}
        onChangeText={(text) => change(name, tidyTyping(card[name], text, TIDY[name]))}
        onFocus={() => setFocused(name)}
        placeholder={placeholder}
        placeholderTextColor={colors.placeholder}
        style={[
          styles.field,
          { fontFamily, color: colors.text, backgroundColor: colors.background },
          { borderColor: isWrong ? colors.error : rest },
        ]}
        testID={`card-${name}`}
        value={card[name]}
      />
    );
  }

  return (
    <View style={[styles.form, props.style]}>
      <View style={styles.row}>{field('number')}</View>
      <View style={styles.row}>
        {field('expiration')}
        {field('cvc')}
      </View>
      <View style={styles.row}>{field('country', 'text')}</View>
      {needsPostalCode(card.country) && (
        <View style={styles.row}>{field('postalCode', 'text')}</View>
      )}
      {bankPage && <BankWindow {...bankPage} {...props} onClose={() => showBankPage(undefined)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { justifyContent: 'center', gap: 10 },
  row: { flexDirection: 'row', gap: 10 },
  field: {
    flex: 1,
    minWidth: 0,
    height: 52,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 10,
    fontSize: 16,
    // The border shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
