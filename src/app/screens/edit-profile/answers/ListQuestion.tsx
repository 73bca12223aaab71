/*
 * Lets the member pick a question to answer, one category at a time. The catalogue comes from the
 * store and is grouped by formatDataQuestion; the chips choose the category and a tap on a row
 * hands the question to the parent. Which rows can be tapped depends on the answers already given
 * and on whether there is room for another. As long as there is no category to show, Pending takes
 * the place of chips and rows.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';

import {
  getListProfileQuestion,
  type ApplicationState,
  type ProfileQuestion,
} from '@dmrdev/valtry';
import { Pending } from '@/app/components/failure/Pending';
import { EditorStep } from '@/app/components/fields/editors/EditorStep';
import { HorizontalCategorySelector } from '@/app/components/lists/HorizontalCategorySelector';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconCheckMyProfile } from '@/app/icons/navigation';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { formatDataQuestion } from './answer-rules';

interface ListQuestionProps {
  answeredIds: number[];
  /** There is no place for another answer: only those given can be written anew. */
  isFull: boolean;
  onClickQuestion: (question: ProfileQuestion) => void;
  onDismiss: () => void;
}

/**
 * Rows stay invisible for 300 ms and then fade in over another 300, so they are fully there after
 * 600. The card is keyed by category, so choosing another one mounts its rows anew and plays this
 * again.
 */
const COMING_IN = FadeIn.delay(300).duration(300);

export function ListQuestion({
  answeredIds,
  isFull,
  onClickQuestion,
  onDismiss,
}: ListQuestionProps) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const { data, isFetching } = useSelector((state: ApplicationState) => state.listProfilQuestion);
  const [chosenId, setChosenId] = useState<string>();
  // The catalogue may not have been loaded yet; an empty array then gives no categories and so
  // leads to Pending.
  const categories = formatDataQuestion(data ?? []);
  // Before a choice, or when the chosen category is no longer in the catalogue, the first one is
  // shown. `at(0)` of an empty array is undefined, which the check below relies on.
  const category = categories.find(({ id }) => id === chosenId) ?? categories.at(0);
  // Serves the retry button alone. The first request is made by ProfileAnswer when it mounts, not
  // here.
  const retry = () => dispatch(getListProfileQuestion());
  return (
    <EditorStep
      containerStyle={styles.page}
      enableScrollViewBody
      onBack={onDismiss}
      styleBody={styles.body}
      subTitle={isFull ? getDico('replace_your_answer') : undefined}
      titleScreen={getDico('description_edit_72_my_profile')}
    >
      {category ? (
        <>
          <View>
            <HorizontalCategorySelector
              data={categories}
              onSelect={setChosenId}
              selectedId={category.id}
            />
          </View>
          <View key={category.id} style={styles.card}>
            {category.questions.map((question, index) => {
              // Matched by question id, so a tick marks the questions that already have an answer,
              // whichever place it stands in.
              const isAnswered = answeredIds.includes(question.id);
              // Say the places are full with answers to questions 1, 2 and 3: question 7 is greyed
              // out and cannot be pressed, while 2 still can, because writing it anew needs no
              // further place. When isFull is false nothing is refused.
              const isRefused = isFull && !isAnswered;
              return (
                <Touchable
                  key={question.id}
                  disabled={isRefused}
                  onPress={() => onClickQuestion(question)}
                  style={[styles.row, index > 0 && styles.divided]}
                  testID={`question-${question.id}`}
                >
                  <Animated.View entering={COMING_IN} style={styles.sentence}>
                    <PrimaryText
                      color={isRefused ? STYLES.NEUTRAL_BLUE_300 : undefined}
                      fontStyle="italic"
                      size={14}
                    >
                      {question.sentence}
                    </PrimaryText>
                  </Animated.View>
                  {isAnswered && <IconCheckMyProfile color={STYLES.GREEN_700} />}
                </Touchable>
              );
            })}
          </View>
        </>
      ) : (
        <Pending hasFailed={!isFetching} onRetry={retry} />
      )}
    </EditorStep>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: STYLES.SAPPHIRE_050 },
  body: { padding: SPACING.SPACE_16 },
  card: {
    marginVertical: SPACING.SPACE_16,
    paddingHorizontal: SPACING.SPACE_16,
    borderRadius: SPACING.SPACE_16,
    backgroundColor: STYLES.SAPPHIRE_100,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: SPACING.SPACE_16 },
  divided: { borderTopWidth: 1, borderColor: STYLES.SAPPHIRE_200 },
  sentence: { flex: 1, minHeight: 20 },
});
