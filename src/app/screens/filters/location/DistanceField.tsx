import { useState } from 'react';
import { View } from 'react-native';
import { useSelector, useStore } from 'react-redux';

import { getDistanceSteps, report, type ApplicationState } from '@dmrdev/valtry';
import { Row } from '@/app/components/containers';
import { useSearch } from '@/app/components/fields/choices/search';
import { SwitchAnimated } from '@/app/components/fields/choices/SwitchAnimated';
import { Link } from '@/app/components/Link';
import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconPinMap } from '@/app/icons/attributes';

import { useDistanceUnit } from '../member';
import { shared } from '../styles';
import { WHOLE_COUNTRY, type NearbyCity } from '../values';
import { CustomSlider } from './CustomSlider';
import { PlacePicker } from './PlacePicker';
import { askForLocation, locate, selectPosition } from './position';

interface CentreProps {
  /** The city around which the distance is counted. */
  centre?: NearbyCity;
  /** Nearest first. */
  cities: NearbyCity[];
  /** Nothing goes back to the city in which the device stands. */
  onPick: (city?: NearbyCity) => void;
}

interface DistanceFieldProps extends CentreProps {
  /** Set while the switch is on. */
  distance?: number;
  onChange: (distance?: number) => void;
}

/** "Around me": its switch, how far, and around which city. */
export function DistanceField({ distance, onChange, ...around }: DistanceFieldProps) {
  const { getDico } = useDictionary();
  const { dispatch, getState } = useStore<ApplicationState>();
  const unit = useDistanceUnit();
  const size = useSelector(
    ({ monprofil }: ApplicationState) => monprofil.monprofil.countryFilterSize,
  );
  const steps = getDistanceSteps(size);
  // The slider stays where it is while the switch is off.
  const [slid, setSlid] = useState(distance ?? steps[0]);

  async function switchOn() {
    if (!(await askForLocation(dispatch).catch(report('asking for the position', false)))) return;
    onChange(slid);
    if (!selectPosition(getState()).latitude) await locate(dispatch);
  }

  return (
    <View style={[shared.frame, shared.stack]} testID="distance-field-container">
      <SwitchAnimated
        containerStyle={shared.bare}
        label={getDico('distance')}
        onChange={(isOn) => (isOn ? void switchOn() : onChange(undefined))}
        testID="switch-around-me"
        value={Boolean(distance)}
      />
      <CustomSlider
        accessibilityLabel={getDico('distance')}
        disabled={!distance}
        maxLabel={getDico('all_the_country')}
        onValueChange={(value) => {
          setSlid(value);
          onChange(value);
        }}
        steps={steps}
        unit={unit}
        value={slid}
      />
      {distance && distance !== WHOLE_COUNTRY ? <Centre {...around} /> : null}
    </View>
  );
}

function Centre({ centre, cities, onPick }: CentreProps) {
  const { getDico } = useDictionary();
  const home = useSelector(({ monprofil }: ApplicationState) => monprofil.monprofil.city);
  const [isPicking, setIsPicking] = useState(false);
  const { typed, setTyped, found, isSearching } = useSearch(cities);

  function pick(city?: NearbyCity) {
    onPick(city?.id === cities[0]?.id ? undefined : city);
    setIsPicking(!city);
    setTyped('');
  }

  if (isPicking)
    return (
      <PlacePicker
        chosen={centre}
        onPick={pick}
        onType={setTyped}
        placeholder="enter_a_city"
        places={isSearching ? [...found] : []}
        text={typed}
      />
    );
  const name = centre?.name || home;
  const isDetected = name === home || centre?.id === cities[0]?.id;
  return (
    <Row style={shared.stack} testID="detected-location">
      <IconPinMap />
      <Span style={shared.grow}>
        {name}
        {name && isDetected ? <Span style={shared.hint}>{` (${getDico('detected')})`}</Span> : null}
      </Span>
      {cities.length > 0 && <Link onPress={() => pick()} text={getDico('modify')} />}
    </Row>
  );
}
