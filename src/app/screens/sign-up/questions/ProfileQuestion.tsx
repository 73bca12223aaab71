/*
 * Builds a whole question screen from the entry that QUESTIONS holds for the route's name.
 * CheckList changes the answer, and StepUpdateMyProfileScreen saves it or, when it is empty,
 * offers to keep it private.
 */
import { useSelector } from 'react-redux';

import { selectIsMan } from '@dmrdev/valtry';
import { CheckList } from '@/app/components/fields/choices/CheckList';
import type { Choice } from '@/app/components/fields/choices/choosing';
import { getValueProcessStep } from '@/app/constants/sign-up-steps';
import { useDictionary } from '@/app/hooks/use-dictionary';

import { useAnswer, useNoWayBack } from '../steps';
import { QUESTIONS, type Question } from './questions';
import { StepUpdateMyProfileScreen } from './StepUpdateMyProfileScreen';

interface ProfileQuestionProps {
  /**
   * The name is the key into QUESTIONS, so a route without an entry there doesn't compile.
   */
  route: { name: keyof typeof QUESTIONS };
  hasBack?: boolean;
}

/** Asks the question of its route. */
export function ProfileQuestion({ route: { name }, hasBack }: ProfileQuestionProps) {
  const { getDico } = useDictionary();
  const { field, title, subTitle, answers, rules, isYou, isForWomen }: Question = QUESTIONS[name];
  const [answer, setAnswer] = useAnswer<Choice>(field);
  // 1 for a man, 2 otherwise. A title given as a pair is read at side - 1, so a man gets the one
  // at index 0.
  const side = useSelector(selectIsMan) ? 1 : 2;
  return (
    <StepUpdateMyProfileScreen
      hasBack={hasBack}
      isYou={isYou}
      nameField={field}
      progress={getValueProcessStep(name, isForWomen ? 2 : 1)}
      subTitle={subTitle && getDico(subTitle)}
      title={typeof title === 'string' ? title : title[side - 1]}
      valueField={answer}
    >
      <CheckList {...rules} allowEmpty data={answers(side)} onChange={setAnswer} value={answer} />
    </StepUpdateMyProfileScreen>
  );
}

/** The first of the questions. */
export function Wedding({ route }: ProfileQuestionProps) {
  useNoWayBack();
  return <ProfileQuestion hasBack={false} route={route} />;
}
