import { useMutation } from '@tanstack/react-query';
import { useDispatch, useSelector } from 'react-redux';

import {
  displayError,
  updateMyProfilSuccess,
  updateSharedInfo,
  type ApplicationState,
} from '@dmrdev/valtry';
import { updateMyProfile } from '@dmrdev/valtry/me/requests';
import { type Choice, toIds } from '@/app/components/fields/choices/choosing';
import type { StepButtonRecord } from '@/app/components/frames/StepButton';

import { SignUpStep, type SignUpStepProps } from '../SignUpStep';
import { continueButton, useNextStep, type Answer } from '../steps';

/** The answer of a member who would rather not say. */
const PRIVATE_ANSWER = 99;

export const keepPrivateButton = (onPress?: () => void): StepButtonRecord => ({
  type: 'secondary',
  title: 'keep_it_for_myself',
  onPress,
});

interface StepUpdateMyProfileScreenProps extends SignUpStepProps {
  /** The server's name of the field. */
  nameField: string;
  valueField: Choice;
  /** The answer describes the wished partner. */
  isYou?: boolean;
  /** One without an action of its own saves the answer. */
  buttons?: StepButtonRecord[];
}

/** A step that saves its one answer to the profile, and then goes on where that answer leads. */
export function StepUpdateMyProfileScreen({
  nameField,
  valueField,
  isYou,
  buttons,
  ...step
}: StepUpdateMyProfileScreenProps) {
  const dispatch = useDispatch();
  const uuid = useSelector((state: ApplicationState) => state.sharedInfo.uuid ?? 0);
  const goOn = useNextStep();
  const isAnswered = toIds(valueField).length > 0;
  const answer = isAnswered ? valueField : PRIVATE_ANSWER;

  const { mutate: save, isPending } = useMutation({
    async mutationFn(saved: Choice) {
      const value = Array.isArray(saved) && saved.length === 1 ? saved[0] : saved;
      const reply = await updateMyProfile({
        uuid,
        params: { [isYou ? 'you' : 'me']: { [nameField]: value } },
      });
      if ('errors' in reply) throw new Error(reply.errors[0]?.message);
      if (!reply.utilisateur.uuid) throw new Error();
      return reply.utilisateur;
    },
    onSuccess(profile, saved) {
      dispatch(updateMyProfilSuccess(profile));
      dispatch(updateSharedInfo({ country: profile.country, isHijab: profile.isHijab }));
      // Another one, chosen meanwhile, has yet to be saved.
      if (saved === answer) goOn(saved as Answer);
    },
    onError: ({ message }) => dispatch(displayError(message || 'error_try_again')),
  });

  const shown = buttons ?? [isAnswered ? continueButton() : keepPrivateButton()];
  const saving = { onPress: () => save(answer), loading: isPending };
  return (
    <SignUpStep
      {...step}
      buttons={shown.map((button) =>
        button.onPress
          ? { ...button, disabled: button.disabled || isPending }
          : { ...button, ...saving },
      )}
    />
  );
}
