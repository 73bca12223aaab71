/*
 * Leads the member through the steps to a city, one screen at a time. The welcome step branches:
 * the device's position leads to the nearby cities, going on by hand leads to a country and then
 * to its cities. The current step is the only state, and either branch ends by handing a city to
 * onSave; closing is left to the caller.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { displayError, type City } from '@dmrdev/valtry';
import { tryWithPermission } from '@/app/helpers/permissions';
import { LocationWelcome } from '@/app/screens/sign-up/location/LocationWelcome';
import { getPosition, type Position } from '@/platform/position';

import { CityOfCountry, NearbyCity } from './city-steps';
import { CountryStep } from './CountryStep';

/**
 * Each step carries what its screen needs, so no screen can appear without its position or
 * country.
 */
type Step =
  | { name: 'location' }
  | { name: 'nearby'; position: Position }
  | { name: 'country' | 'city'; country: string };

interface LocationModalProps {
  onSave: (city: City) => void;
  onClose: () => void;
}

/** Finds the member's city: by the device's position, or by country and name. */
export function LocationModal({ onSave, onClose }: LocationModalProps) {
  const dispatch = useDispatch();
  const [step, setStep] = useState<Step>({ name: 'location' });
  // Forgets the position or country along with the step.
  const restart = () => setStep({ name: 'location' });

  async function locate() {
    let isAllowed = false;
    const allow = () => (isAllowed = true);
    await tryWithPermission('location', allow, () => {});
    // Without permission the device isn't asked at all. A refusal and a position that can't be had
    // end in the same message, and the welcome step stays.
    const position = isAllowed && (await getPosition());
    if (!position) return void dispatch(displayError('geolocation_unavailable'));
    // The member may have gone on by hand meanwhile.
    setStep((now) => (now.name === 'location' ? { name: 'nearby', position } : now));
  }

  // Back leads one step up: from city to country with the choice kept, from country or nearby to
  // the start, and from the start out of the modal.
  switch (step.name) {
    case 'location':
      return (
        <LocationWelcome
          handleGetLocation={locate}
          handleNoPermission={() => setStep({ name: 'country', country: '' })}
          onBack={onClose}
        />
      );
    case 'nearby':
      return <NearbyCity onBack={restart} onSave={onSave} position={step.position} />;
    case 'country':
      return (
        <CountryStep
          country={step.country}
          onBack={restart}
          onChange={(country) => setStep({ name: 'country', country })}
          onNext={() => setStep({ ...step, name: 'city' })}
        />
      );
    case 'city':
      return (
        <CityOfCountry
          country={step.country}
          onBack={() => setStep({ ...step, name: 'country' })}
          onSave={onSave}
        />
      );
  }
}
