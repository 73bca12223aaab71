import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { useDispatch } from 'react-redux';

import { openOAuthVerificationPopup, openVerifyPhonePopup } from '@dmrdev/valtry';
import { MainContext } from '@/app/modals/main/MainContext';
import type { Navigation } from '@/app/navigation/routes';

import type { Gate } from './gates';

/** Gives the function that leads the viewer to a gate, if there is one, and tells whether it did. */
export function useGates() {
  const dispatch = useDispatch();
  const navigation = useNavigation<Navigation>();
  const { onCheckPhotoUser, showModal } = use(MainContext);

  const ways: Record<Gate, () => unknown> = {
    addPhoto: onCheckPhotoUser,
    replacePhoto: () => navigation.navigate('BlurPhoto', { checkUploadPhoto: true }),
    face: () => navigation.navigate('VerificationLiveness'),
    answers: () => showModal('icebreakerGating'),
    email: () => dispatch(openOAuthVerificationPopup()),
    phone: () => dispatch(openVerifyPhonePopup()),
  };

  return (gate: Gate | false | undefined) => {
    // The server may name a way to verify that this version doesn't know.
    const way = gate ? ways[gate] : undefined;
    way?.();
    return Boolean(way);
  };
}
