import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { MissingList } from '@/app/components/failure/MissingList';
import { CheckList } from '@/app/components/fields/choices/CheckList';
import { type Choice, toIds } from '@/app/components/fields/choices/choosing';
import {
  formatOriginData,
  US_AFRICAN_ORIGIN,
  VALUE_KEEP_ON_MYSELF_ORIGIN,
  VALUE_NO_MATTER_ORIGIN,
} from '@/app/helpers/origins';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { getPreferredLocales } from '@/platform/locale';

import { SignUpStep } from '../SignUpStep';
import { continueButton, useAnswer, useNextStep, useNoWayBack } from '../steps';

const MOST_ORIGINS = 4;

export function OriginForm() {
  const { getDico } = useDictionary();
  const origins = useSelector((state: ApplicationState) => state.origins.data);
  const home = useSelector((state: ApplicationState) => state.monprofil.monprofil?.countryCode);
  const [chosen, setChosen] = useAnswer<Choice>('origin');
  const goOn = useNextStep();
  useNoWayBack();

  const countryCode = home || getPreferredLocales()[0]?.region;
  const rows = formatOriginData(origins, {
    countryCode,
    ignoreIds: [VALUE_NO_MATTER_ORIGIN],
    ignoreCodes: countryCode === 'US' ? [] : [US_AFRICAN_ORIGIN],
    section: true,
  });

  return (
    <SignUpStep
      buttons={[continueButton(() => goOn(), { disabled: !toIds(chosen).length })]}
      hasBack={false}
      subTitle={getDico('you_can_choose_up_to', { number: MOST_ORIGINS })}
      title="my_origins_are"
    >
      {!origins?.length ? (
        <MissingList name="origins" />
      ) : (
        <CheckList
          allowEmpty
          canSearch
          data={rows}
          forceChangeValue={VALUE_KEEP_ON_MYSELF_ORIGIN}
          isFlagItem
          isShowSelected
          maxChoice={MOST_ORIGINS}
          multiple
          onChange={setChosen}
          placeholderSearch={getDico('search_country')}
          testID="search-origin"
          textHighlight={getDico('most_popular_origins')}
          value={chosen}
        />
      )}
    </SignUpStep>
  );
}
