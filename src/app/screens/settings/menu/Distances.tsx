import { useState } from 'react';
import { useSelector } from 'react-redux';

import { DistanceUnit, selectDistanceUnit, updateMyProfil, type ApplicationState, type Id } from '@dmrdev/valtry';
import { ChoiceGroup } from '@/app/components/fields/choices/ChoiceGroup';
import { RadioRow } from '@/app/components/fields/choices/RadioRow';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOwnRequest } from '@/app/hooks/use-own-request';

import { MenuDetail } from './MenuItem';

const UNITS = [
  { unit: DistanceUnit.Kilometer, label: 'kilometer', measurement_system: 0 },
  { unit: DistanceUnit.Miles, label: 'miles', measurement_system: 1 },
];

export function Distances({ uuid }: { uuid: Id }) {
  const { getDico } = useDictionary();
  const saved = useSelector(selectDistanceUnit);
  const isUpdating = useSelector((state: ApplicationState) => state.updatedProfil.isFetching);
  const { send, isBusy } = useOwnRequest('updatedProfil');
  const [tapped, setTapped] = useState(saved);
  const shown = isBusy ? tapped : saved;
  return (
    <MenuDetail>
      <ChoiceGroup question={getDico('show_distance_in')}>
        {UNITS.map(({ unit, label, measurement_system }) => (
          <RadioRow
            key={unit}
            disabled={isUpdating || !uuid}
            isBusy={isUpdating && unit === shown}
            isChosen={unit === shown}
            label={`${getDico(label)} (${capitalize(unit)})`}
            onPress={() => {
              setTapped(unit);
              void send(updateMyProfil(uuid, { me: { measurement_system } }));
            }}
            testID={`unit-${unit}`}
          />
        ))}
      </ChoiceGroup>
    </MenuDetail>
  );
}
