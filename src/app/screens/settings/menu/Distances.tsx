import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import {
  DistanceUnit,
  selectDistanceUnit,
  updateMyProfil,
  type ApplicationState,
  type Id,
} from '@dmrdev/valtry';
import { Centered } from '@/app/components/containers';
import { ChoiceGroup } from '@/app/components/fields/choices/ChoiceGroup';
import { RadioRow } from '@/app/components/fields/choices/RadioRow';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOwnRequest } from '@/app/hooks/use-own-request';
import { STYLES } from '@/app/theme';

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
            isChosen={unit === shown}
            label={`${getDico(label)} (${capitalize(unit)})`}
            mark={<Mark isBusy={isUpdating} isChosen={unit === shown} />}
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

function Mark({ isChosen, isBusy }: { isChosen: boolean; isBusy: boolean }) {
  if (isChosen && isBusy)
    return <LoadingMaterialIndicator color={STYLES.NEUTRAL_BLUE_900} size={24} />;
  return (
    <Centered style={[styles.ring, isChosen && styles.chosen]}>
      {isChosen && <View style={styles.dot} />}
    </Centered>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: 24,
    height: 24,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: STYLES.NEUTRAL_BLUE_200,
    backgroundColor: STYLES.WHITE,
  },
  chosen: { borderColor: STYLES.SAPPHIRE_500, backgroundColor: STYLES.GREEN_050 },
  dot: { width: 16, height: 16, borderRadius: 8, backgroundColor: STYLES.NEUTRAL_BLUE_900 },
});
