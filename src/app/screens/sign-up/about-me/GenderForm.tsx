import { useEffect, useState } from 'react';

import { report } from '@dmrdev/valtry';
import type { OptionId } from '@/app/components/fields/choices/choosing';
import { SelectBox } from '@/app/components/fields/choices/SelectBox';
import type { ScreenProps } from '@/app/navigation/routes';
import { judgeConnection } from '@dmrdev/valtry/session/requests';
import { analytics } from '@/platform/analytics';
import { canHaveServices } from '@/platform/service-link/address';

import { SignUpStep } from '../SignUpStep';
import { continueButton, useAnswer, useNextStep } from '../steps';

const SIDES = [
  { id: 1, name: 'a_man', icon: '\u{1F9D4}\u{1F3FB}\u200D\u2642\uFE0F' },
  { id: 2, name: 'a_woman', icon: '\u{1F9D5}\u{1F3FC}' },
];

/** A check that fails keeps nobody out. */
const isRefused = async () =>
  (await judgeConnection().catch(report('checking the connection', null))) === 'refused';

/** The first step. The connection is looked at while the member chooses. */
export function GenderForm({ navigation }: ScreenProps<'EntityForm'>) {
  const [entity, setEntity] = useAnswer<OptionId>('entity');
  const goOn = useNextStep();
  const [refusal] = useState(isRefused);

  useEffect(() => {
    void refusal.then((isTurnedAway) => {
      if (isTurnedAway && navigation.isFocused()) navigation.replace('VPN', { referrer: 'signup' });
    });
  }, [navigation, refusal]);

  async function confirm() {
    if (await refusal) return;
    void analytics.setUserProperties({ Gender_registration: entity === 1 ? 'Male' : 'Female' });
    goOn();
  }

  // Accounts come from outside services alone: without them the questions would lead nowhere.
  if (!canHaveServices) return <SignUpStep progress={undefined} title="download_our_application" />;
  return (
    <SignUpStep buttons={entity ? [continueButton(confirm)] : []} enableScrollViewBody title="i_am">
      <SelectBox data={SIDES} onChange={setEntity} value={entity} />
    </SignUpStep>
  );
}
