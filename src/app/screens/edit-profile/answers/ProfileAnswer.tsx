/*
 * Shows the member's answers in a fixed number of places and runs the steps for adding or
 * replacing one. An empty place opens the question list at once; a filled one first asks for
 * confirmation. List and answer screen share one window, and `question` decides which of them is
 * seen. The id of the answer to be replaced is remembered from the tap until save, which receives
 * it beside the new content.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';

import {
  getListProfileQuestion,
  selectMe,
  type ApplicationState,
  type ProfileQuestion,
} from '@dmrdev/valtry';
import { BioQuestionBox } from '@/app/components/fields/bio/BioQuestionBox';
import { ConfirmReplace } from '@/app/components/fields/bio/ConfirmReplace';
import { FilterModal } from '@/app/components/fields/editors/FilterModal';
import { logEditorOpened } from '@/app/components/fields/editors/log-opening';
import { IconConfirmDeleteAnswer } from '@/app/icons/photos';
import { SPACING } from '@/app/theme';

import { useOpenOnRequest, type OpenRequest } from '../rows/use-open-on-request';
import { getShownAnswers, LIMIT_QUESTION } from './answer-rules';
import { AnswerScreen } from './AnswerScreen';
import { ListQuestion } from './ListQuestion';
import { useSentAnswers } from './use-sent-answers';

/** Three places for answers to questions of the member's choice. */
export function ProfileAnswer(request: OpenRequest) {
  const store = useStore<ApplicationState>();
  const { save, isSaving } = useSentAnswers();
  const { profileAnswers = [] } = useSelector(selectMe);
  const catalogue = useSelector((state: ApplicationState) => state.listProfilQuestion.data);
  // Worked out again on each render from profile and catalogue, so a saved answer appears as soon
  // as the store has it.
  const answers = getShownAnswers(profileAnswers, catalogue ?? []);

  // One value for both windows, so they cannot be open together; undefined means that neither is.
  const [shown, setShown] = useState<'confirmation' | 'editor'>();
  const [question, setQuestion] = useState<ProfileQuestion>();
  // Undefined while adding. Besides going to save, it lifts the limit in the list: with all places
  // taken and one answer being replaced, isFull is false and every question can be chosen.
  const [replacedId, setReplacedId] = useState<number>();
  const close = () => setShown(undefined);
  const backToList = () => setQuestion(undefined);

  // Clearing the question makes the window start at the list and not at the question last written.
  // Setting replacedId even when it is undefined wipes an earlier replacement, which would
  // otherwise be carried out by an answer that is merely added.
  function openList(replacing?: number) {
    logEditorOpened({ fieldName: 'profileAnswer' });
    setReplacedId(replacing);
    setQuestion(undefined);
    setShown('editor');
  }

  // Remembers the id before anything is agreed to. The confirm button passes it back into
  // openList, which would clear it if called without it; after a dismissal it does no harm, since
  // openList sets it afresh.
  function askToReplace(id: number) {
    setReplacedId(id);
    setShown('confirmation');
  }

  // Fetches the catalogue once on mount, and only if it is missing or empty. Reading it through
  // getState keeps it out of the dependencies, so a request that brings back nothing does not
  // start the next one.
  useEffect(() => {
    if (!store.getState().listProfilQuestion.data?.length) store.dispatch(getListProfileQuestion());
  }, [store]);
  useOpenOnRequest(request, () => openList());

  // Answers fill the places from the front. With two of them, the first two places ask to replace
  // and the third opens the list. In the window, dismissing goes back one step, from the answer to
  // the list and from there out, while onLeave closes it from either.
  return (
    <View style={styles.slots}>
      {Array.from({ length: LIMIT_QUESTION }, (_, slot) => (
        <BioQuestionBox
          key={slot}
          data={answers[slot]}
          onPressEdit={() => (answers[slot] ? askToReplace(answers[slot].question_id) : openList())}
          testID="answer-slot"
          type="question"
        />
      ))}
      <View style={styles.windows}>
        <FilterModal
          onDismiss={question ? backToList : close}
          onLeave={close}
          visible={shown === 'editor'}
        >
          {question ? (
            <AnswerScreen
              answer={answers.find(({ question_id }) => question_id === question.id)?.content}
              isSaving={isSaving}
              onDismiss={backToList}
              onSave={(content) => save({ question_id: question.id, content }, replacedId)}
              onSaved={close}
              sentence={question.sentence}
            />
          ) : (
            <ListQuestion
              answeredIds={answers.map(({ question_id }) => question_id)}
              isFull={answers.length >= LIMIT_QUESTION && !replacedId}
              onClickQuestion={setQuestion}
              onDismiss={close}
            />
          )}
        </FilterModal>
        <ConfirmReplace
          btnText="choose_another_question"
          hiddenIconClose
          icon={<IconConfirmDeleteAnswer />}
          onConfirm={() => openList(replacedId)}
          onDismiss={close}
          text="your_response_create_connection_replace_better_reflects_your_personality"
          title="replace_your_answer"
          visible={shown === 'confirmation'}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slots: { gap: SPACING.SPACE_48, margin: SPACING.SPACE_8, marginTop: SPACING.SPACE_16 },
  /** They take no room, and so no gap. */
  windows: { position: 'absolute' },
});
