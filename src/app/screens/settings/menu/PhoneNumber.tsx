import { useDispatch, useSelector } from 'react-redux';

import { openVerifyPhonePopup, selectMe } from '@dmrdev/valtry';
import { Link } from '@/app/components/Link';
import { Span } from '@/app/components/text';
import { formatDisplaySmsCode } from '@/app/helpers/phone';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { STYLES } from '@/app/theme';

import { MenuDetail } from './MenuItem';

const inOneLine = (number: string) => formatDisplaySmsCode(number).replaceAll(' ', '\u00a0');

export function PhoneNumber() {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const { phoneNumber } = useSelector(selectMe);

  function verify() {
    if (phoneNumber)
      void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.CLICK_CHANGE_NUMBER_SETTINGS);
    dispatch(openVerifyPhonePopup(Boolean(phoneNumber)));
  }

  return (
    <MenuDetail>
      {phoneNumber ? (
        <Span>{`${getDico('your_number_is').trim()} ${inOneLine(phoneNumber)}`}</Span>
      ) : (
        <Span onPress={verify}>{getDico('verify_phone_number')}</Span>
      )}
      <Link
        color={STYLES.GREEN_600}
        onPress={verify}
        testID="link-verify-phone"
        text={getDico(phoneNumber ? 'modify' : 'add_phone_number')}
        textDecorationLine="underline"
      />
    </MenuDetail>
  );
}
