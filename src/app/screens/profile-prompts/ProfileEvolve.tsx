/*
 * Walks the member through the profile questions that have no answer yet, saving each answer
 * before the next question comes up. ProfileEvolve takes a snapshot of the profile, derives the
 * open steps from it and closes itself when there are none; Steps holds the position and the
 * current choice. The snapshot matters because Steps addresses the questions by index: if the list
 * shrank after a save, the index would skip a question.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';

import { selectMe, updateMyProfil, type Id, type ProfilInfo } from '@dmrdev/valtry';
import { CheckList } from '@/app/components/fields/choices/CheckList';
import { ChipList } from '@/app/components/fields/choices/ChipList';
import { type Choice, toIds } from '@/app/components/fields/choices/choosing';
import { EditorStep } from '@/app/components/fields/editors/EditorStep';
import { Settling } from '@/app/components/frames/Settling';
import { VALUE_KEEP_ON_MYSELF } from '@/app/constants/tables';
import { asQuestion } from '@/app/helpers/labels';
import { VALUE_KEEP_ON_MYSELF_ORIGIN } from '@/app/helpers/origins';
import { useOwnRequest } from '@/app/hooks/use-own-request';
import { useSyncedRef } from '@/app/hooks/use-synced-ref';
import type { ModalComponentProps } from '@/app/modals/host/types';
import { useAsked } from '@/app/screens/edit-profile/fields/use-asked';

import { getChoices, getOpenSteps } from './evolve-steps';

/** Asks what the profile doesn't tell yet, one question after the other. */
export function ProfileEvolve({ onDismiss }: ModalComponentProps<'profileEvolve'>) {
  const { uuid, myProfilInfo } = useSelector(selectMe);
  // The steps are those that were open at the start, whatever is saved meanwhile.
  const [info, setInfo] = useState<ProfilInfo | undefined>(myProfilInfo);
  // Setting state during rendering makes React render again at once. The condition holds only
  // until info is filled, so this can't loop, and later profile updates are ignored.
  if (!info && myProfilInfo) setInfo(myProfilInfo);
  const steps = info ? getOpenSteps(info) : [];

  // An empty list also occurs while the profile is still missing, so info has to be checked too;
  // otherwise the modal would close before anything was loaded.
  const isComplete = Boolean(info) && !steps.length;
  // As an effect event it calls the current onDismiss without being a dependency, so a new
  // callback doesn't run the effect again.
  const close = useEffectEvent(() => onDismiss());
  useEffect(() => {
    if (isComplete) close();
  }, [isComplete]);

  // Steps reads steps[index] without a check and relies on getting at least one step.
  if (!uuid || !steps.length) return null;
  return <Steps onDone={() => onDismiss()} steps={steps} uuid={uuid} />;
}

interface StepsProps {
  steps: ReturnType<typeof getOpenSteps>;
  uuid: Id;
  onDone: () => void;
}

function Steps({ steps, uuid, onDone }: StepsProps) {
  const asked = useAsked();
  const { getDico } = asked;
  const { send, isBusy } = useOwnRequest('updatedProfil');
  const [index, setIndex] = useState(0);
  const [value, setValue] = useState<Choice>();
  const latest = useSyncedRef(value);
  const [hasFailed, setHasFailed] = useState(false);
  const { name, title, isAsked, subTitle } = steps[index];
  const isLast = index === steps.length - 1;

  async function save(answer: Choice) {
    // The answer is stored under the step's server key, not under the key by which the profile
    // holds it: character_traits here, characterTraits there.
    const me = { [name]: answer, encourage_modal_show: 1 };
    const { error } = await send(updateMyProfil(uuid, { me }));
    if (error) return setHasFailed(true);
    // Another one, chosen meanwhile, has yet to be saved.
    if (latest.current !== value) return;
    if (isLast) return onDone();
    // Clearing the choice along with the move keeps this question's ids from showing up as the
    // answer to the next.
    setValue(undefined);
    setIndex(index + 1);
  }

  const choices = getChoices(name, asked);
  const Chooser = choices.type === 'ChipList' ? ChipList : CheckList;
  const declined = name === 'languages' ? VALUE_KEEP_ON_MYSELF_ORIGIN : VALUE_KEEP_ON_MYSELF;
  // Without a choice the button declines instead, and languages has a value of its own for that.
  // Declining leaves value undefined, so the check in save compares undefined with undefined and
  // moves on.
  const button = toIds(value).length
    ? ({
        type: 'primary',
        title: isLast ? 'to_register' : 'next',
        onPress: () => save(value),
      } as const)
    : ({ type: 'secondary', title: 'keep_it_for_myself', onPress: () => save(declined) } as const);
  return (
    <Settling key={name}>
      <EditorStep
        buttons={[{ ...button, loading: isBusy }]}
        // Nobody stays locked in with an answer that can't be saved.
        onBack={hasFailed ? onDone : undefined}
        progress={(index + 1) / steps.length}
        subTitle={getDico(subTitle, { number: choices.maxChoice })}
        title={isAsked ? asQuestion(getDico(title)) : getDico(title)}
      >
        <Chooser
          {...choices}
          allowEmpty
          onChange={setValue}
          placeholderSearch={getDico(choices.placeholderSearch)}
          textHighlight={getDico(choices.textHighlight)}
          value={value}
        />
      </EditorStep>
    </Settling>
  );
}
