import { Centered } from '@/app/components/containers';
import { InputTextUnderline } from '@/app/components/fields/InputTextUnderline';
import { PanelText } from '@/app/components/frames/Panel';
import { Link } from '@/app/components/Link';
import { Span } from '@/app/components/text';
import { Field } from '@/app/forms/Field';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconLockSubscription } from '@/app/icons/settings';
import { useLeaveForContact } from '@/app/screens/contact/use-leave-for-contact';
import { STYLES } from '@/app/theme';

/** In place of a form, for a member whose sign-in belongs to another service. */
export function ProviderNotice({ provider, onLeave }: { provider: string; onLeave: () => void }) {
  const { getDico } = useDictionary();
  const contact = useLeaveForContact(onLeave);
  return (
    <>
      <PanelText>{getDico('power_by_third_party', { name: capitalize(provider) })}</PanelText>
      <Centered>
        <Link
          color={STYLES.GREEN_600}
          onPress={contact}
          text={getDico('contact_customer_service')}
          textDecorationLine="underline"
        />
      </Centered>
    </>
  );
}

export const getSignColor = (isError: boolean) =>
  isError ? STYLES.CRIMSON_500 : STYLES.NEUTRAL_BLUE_400;

export const FieldLabel = ({ children }: { children: string }) => (
  <Span fontFamily={STYLES.FONT_WORKSANS_M}>{children}</Span>
);

interface PasswordFieldProps {
  name: string;
  label: string;
  onReturn?: () => void;
}

export const PasswordField = ({ name, label, onReturn }: PasswordFieldProps) => (
  <>
    <FieldLabel>{label}</FieldLabel>
    <Field
      accessibilityLabel={label}
      component={InputTextUnderline}
      leftComponent={({ isError }) => (
        <IconLockSubscription color={getSignColor(isError)} height={20} width={16} />
      )}
      name={name}
      newDesign
      secureEye
      testID={`input-${name}`}
      textContentType="oneTimeCode"
      textInputProps={{ onSubmitEditing: onReturn }}
      type="password"
    />
  </>
);
