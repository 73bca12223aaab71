/*
 * Turns the outcome of locate into the next step: a position starts the request for cities and
 * opens CityForm, "unknown" leads to CountryForm, and "refused" shows an error and stays here,
 * where the member can still choose either button.
 */
import { useDispatch } from 'react-redux';

import { displayError } from '@dmrdev/valtry';
import { CustomStatusBar } from '@/app/components/CustomStatusBar';
import { Settling } from '@/app/components/frames/Settling';
import type { ScreenProps } from '@/app/navigation/routes';

import { useHideComplaint } from '../steps';
import { getCitiesAround, locate } from './locate';
import { LocationWelcome } from './LocationWelcome';

/** Finds where the member lives by the device's position, or else lets them say it. */
export function LocationForm({ navigation }: ScreenProps<'FromForm'>) {
  const dispatch = useDispatch();
  const hideComplaint = useHideComplaint();

  function askForCountry() {
    hideComplaint();
    navigation.navigate('CountryForm');
  }

  async function findCities() {
    const found = await locate();
    // Locating can take a while. A member who has left meanwhile mustn't be pulled to another
    // screen or shown an error.
    if (!navigation.isFocused()) return;
    if (found === 'unknown') return askForCountry();
    if (found === 'refused') return void dispatch(displayError('geolocation_unavailable'));
    dispatch(getCitiesAround(found));
    navigation.navigate('CityForm');
  }

  return (
    <CustomStatusBar barStyle="light">
      <Settling>
        <LocationWelcome handleGetLocation={findCities} handleNoPermission={askForCountry} />
      </Settling>
    </CustomStatusBar>
  );
}
