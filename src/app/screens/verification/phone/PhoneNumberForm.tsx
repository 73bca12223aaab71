import { useState } from 'react';

import { InputPhone, type PhoneInputValue } from '@/app/components/fields/phone/InputPhone';
import { validatePhone } from '@/app/components/fields/verification/validators';
import { VerificationButton } from '@/app/components/fields/verification/VerificationStep';
import { formatPhoneNumber } from '@/app/helpers/phone';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { PhoneCountry } from '@/app/hooks/use-phone-country';

import { PhonePage } from './PhonePage';

interface PhoneNumberFormProps {
  /** The one that the account has now. */
  phoneNumber?: string;
  place: PhoneCountry;
  isUpdate: boolean;
  loading: boolean;
  /** Gets it as "+33612345678". */
  onSubmit: (number: string) => void;
}

function findError(typed: PhoneInputValue | undefined, ownNumber?: string) {
  if (!typed?.valueInput) return 'error_empty_phone_number';
  if (validatePhone({ phoneNumber: typed }).phoneNumber) return 'phone_number_invalid';
  return formatPhoneNumber(typed) === ownNumber
    ? 'number_already_associated_with_your_account'
    : '';
}

export function PhoneNumberForm({
  phoneNumber,
  place,
  isUpdate,
  loading,
  onSubmit,
}: PhoneNumberFormProps) {
  const { getDico } = useDictionary();
  const [typed, setTyped] = useState<PhoneInputValue>();
  const [touched, setTouched] = useState(false);
  const error = findError(typed, phoneNumber);

  function submit() {
    setTouched(true);
    if (!error && !loading) onSubmit(formatPhoneNumber(typed));
  }

  return (
    <PhonePage
      text={isUpdate ? 'verify_code_will_be_sent_to_your_phone_number' : 'des_verify_your_account'}
      title={isUpdate ? 'modify_your_number' : 'verify_your_account'}
    >
      <InputPhone
        areaCode={place.prefix}
        blackTheme
        countryCode={place.code}
        description={getDico(
          'phone_number_will_be_hidden_on_profile_and_dont_share_to_third_party',
        )}
        flag_url={place.country?.flag_url_circle}
        highlightCountry={place.countryHere}
        input={{
          name: 'phoneNumber',
          value: typed ?? '',
          onChange: setTyped,
          onBlur() {},
          onFocus() {},
        }}
        labelField={getDico('phone_number')}
        meta={{ touched, error: getDico(error) }}
        onSelectedCountry={({ id }) => place.choose(id)}
        textInputProps={{ onSubmitEditing: submit }}
      />
      <VerificationButton
        isLoading={loading}
        label="send_code"
        onPress={submit}
        testID="btn-send-code"
      />
    </PhonePage>
  );
}
