import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import { report, selectMe } from '@dmrdev/valtry';
import { appConsentStatus, askConsentAgain, onConsentAnswer } from '@/app/helpers/consent';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { applyConsent, setAnalyticsUserProperties } from '@/app/service/measurement';

import { MenuItem, type MenuItemProps } from './MenuItem';

const readConsent = async () => (await appConsentStatus()).firebase;

/** Consent is taken back as easily as it was given. */
export function Measuring({ icon }: Pick<MenuItemProps, 'icon'>) {
  const { getDico } = useDictionary();
  const me = useSelector(selectMe);
  const [isGiven, setIsGiven] = useState<boolean>();
  useEffect(() => {
    const show = () => void readConsent().then(setIsGiven);
    show();
    return onConsentAnswer(show);
  }, []);

  async function change() {
    await askConsentAgain();
    await applyConsent(await readConsent());
    await setAnalyticsUserProperties(me);
  }

  return (
    <MenuItem
      icon={icon}
      label="consent_title"
      onPress={() => void change().catch(report('changing the consent'))}
      tag={isGiven === undefined ? undefined : getDico(isGiven ? 'yes' : 'no')}
    />
  );
}
