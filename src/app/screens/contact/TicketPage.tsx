import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TwoButtonSubmit } from '@/app/components/buttons/TwoButtonSubmit';
import { Failure } from '@/app/components/failure/Failure';
import { InputBordered } from '@/app/components/fields/InputBordered';
import { KeyboardAware } from '@/app/components/frames/KeyboardAware';
import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { Heading } from '@/app/components/text';
import { Field } from '@/app/forms/Field';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

import { Captcha } from './Captcha';

interface TicketPageProps {
  /** At the head. */
  sign: ReactNode;
  /** Dictionary keys. */
  barTitle?: string;
  title: string;
  /** The fields above the captcha. */
  children: ReactNode;
  isSending: boolean;
  retryTopics?: () => void;
  onSend: () => void;
  onLeave: () => void;
  testID: string;
}

/** The page around both forms. */
export function TicketPage({
  sign,
  barTitle,
  title,
  children,
  isSending,
  retryTopics,
  onSend,
  onLeave,
  testID,
}: TicketPageProps) {
  const { getDico } = useDictionary();
  return (
    <View style={styles.page} testID={testID}>
      <DefaultHeader
        onBackPress={onLeave}
        right={<View style={styles.opposite} />}
        title={getDico(barTitle)}
      />
      {retryTopics ? (
        <Failure onBack={onLeave} onRetry={retryTopics} />
      ) : (
        <>
          <KeyboardAware isKeyboardAware>
            <View style={styles.head}>
              {sign}
              <Heading accessibilityRole="header" style={styles.title}>
                {getDico(title)}
              </Heading>
            </View>
            <View style={styles.fields}>
              {children}
              <Field component={Captcha} name="captcha" />
            </View>
          </KeyboardAware>
          <TwoButtonSubmit
            loading={isSending}
            onPressLeftButton={onLeave}
            onPressRightButton={onSend}
            testIDLeft="btn-service-client-cancel"
            testIDRight="btn-service-client-submit"
            textRight={getDico('send')}
          />
        </>
      )}
    </View>
  );
}

interface TicketInputProps {
  name: 'login' | 'email' | 'body';
  /** A dictionary key. */
  placeholder: string;
  testID?: string;
}

export function TicketInput({ name, placeholder, testID }: TicketInputProps) {
  const { getDico } = useDictionary();
  return (
    <View testID={`input-sc-${name}`}>
      <Field
        accessibilityLabel={getDico(placeholder)}
        component={InputBordered}
        containerStyle={[styles.input, name === 'body' && styles.message]}
        multiline={name === 'body'}
        name={name}
        placeholder={getDico(placeholder)}
        testID={testID}
        type={name === 'email' ? 'email' : 'text'}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE },
  // As wide as the arrow, so that the title stands in the middle.
  opposite: { width: 24 },
  head: { alignItems: 'center', gap: SPACING.SPACE_16, padding: SPACING.SPACE_16 },
  title: { fontSize: 22, textAlign: 'center' },
  fields: { gap: 10, paddingHorizontal: 24, paddingVertical: SPACING.SPACE_8 },
  input: { marginBottom: 0 },
  message: { height: 140 },
});
