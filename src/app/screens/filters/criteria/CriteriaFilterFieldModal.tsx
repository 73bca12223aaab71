/*
 * Lets criteria be chosen on a draft, apart from the search itself. The page copies the given
 * selection into local state, each chip press replaces the draft with what `toggle` returns, and
 * only the apply button hands it over, as the answer that `Criteria` listens for. Going back
 * answers `cancel`, so the draft is dropped. The button at the bottom leaves for the profile
 * editor instead, where criteria can be added or changed.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BtnDefault } from '@/app/components/button-shells';
import { IconInCircleBox } from '@/app/components/containers';
import { ChoiceGroup } from '@/app/components/fields/choices/ChoiceGroup';
import { Step } from '@/app/components/frames/Step';
import { BtnText, PrimaryText, Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconPlus } from '@/app/icons/navigation';
import type { ModalComponentProps } from '@/app/modals/host/types';
import { NavigationService } from '@/app/navigation/navigation-service';
import { LIGHT_COLORS, SPACING } from '@/app/theme';

import { shared } from '../styles';
import { useAnswer } from '../use-answer';
import { Chip } from './Chip';
import { isSelected, toggle } from './selection';

/**
 * Passed to `onDismiss` as a callback rather than run on the press itself, which leaves its timing
 * to the dismissal.
 */
const editCriteria = () => NavigationService.navigate('EditMyProfile', { editCriteria: true });

/** The page on which criteria of the profile are chosen for a search. */
export function CriteriaFilterFieldModal(modal: ModalComponentProps<'criteriaFilterField'>) {
  // The defaults cover a modal opened without params and a search with no selection yet. They
  // apply to undefined, not to null.
  const { params: { data = [], criteriaFilterFields = {} } = {}, onDismiss } = modal;
  const { getDico } = useDictionary();
  // The param is read on the first render alone: a later change of it doesn't reach the draft.
  const [selection, setSelection] = useState(criteriaFilterFields);
  const answer = useAnswer(modal);

  return (
    <Step
      buttons={[
        {
          type: 'primary',
          title: 'apply',
          disabled: !data.some((entry) => isSelected(entry, selection)),
          // Reached only with at least one entry of `data` selected, since the button is disabled
          // otherwise. An empty draft can't be applied; the last criterion is taken out through
          // the chips of `Criteria`.
          onPress: () => answer({ action: 'apply', value: selection }),
          testID: 'btn-apply-criteria',
        },
      ]}
      onBack={() => answer({ action: 'cancel' })}
      styleBody={styles.body}
      titleScreen="my_criterias"
    >
      <Span textAlign="center">
        {getDico('select_from_the_criteria_you_specified_in_your_profile')}
      </Span>
      <View style={[shared.frame, styles.box]}>
        <PrimaryText accessibilityRole="header" style={shared.title}>
          {getDico('label_display_fields_criterial_on_search_filter')}
        </PrimaryText>
        <ScrollView style={styles.scroll} testID="criteria-chips-scroll-view">
          <ChoiceGroup multiple style={shared.chips} testID="criteria-chips-list">
            {data.map((entry) => (
              <Chip
                key={String(entry.name)}
                entry={entry}
                isSelected={isSelected(entry, selection)}
                onPress={() => setSelection(toggle(entry, selection))}
                testID="chip-modal-criteria"
              />
            ))}
          </ChoiceGroup>
        </ScrollView>
        <BtnDefault onPress={() => onDismiss(editCriteria)} style={styles.add}>
          <IconInCircleBox color={LIGHT_COLORS.GREEN_500} size={20}>
            <IconPlus color={LIGHT_COLORS.WHITE} height={10} width={10} />
          </IconInCircleBox>
          <BtnText style={styles.addText}>{getDico('add_or_modify_a_criterion')}</BtnText>
        </BtnDefault>
      </View>
    </Step>
  );
}

const styles = StyleSheet.create({
  body: { gap: SPACING.SPACE_16, padding: SPACING.SPACE_16, paddingBottom: 0 },
  box: { flexShrink: 1, gap: SPACING.SPACE_16 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  add: { gap: SPACING.SPACE_8, paddingHorizontal: SPACING.SPACE_12 },
  addText: { flexShrink: 1 },
});
