/*
 * Lets the member pick one reason for a report from the list that the shared library provides. The
 * choice lives with the owner: a press reports the id through onChoose, and the row is marked once
 * that id comes back as chosen. Submitting hands over no value and is possible only after a
 * choice.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { ReportAbuse } from '@dmrdev/valtry';
import { BtnGreen, inkOnBtnGreen } from '@/app/components/button-shells';
import { RowSpace } from '@/app/components/containers';
import { ChoiceGroup } from '@/app/components/fields/choices/ChoiceGroup';
import { Link } from '@/app/components/Link';
import { BtnTextWhite, Heading, Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconCheckMyProfile } from '@/app/icons/navigation';
import { MODAL_MAX_HEIGHT, SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { ReportSign } from './ReportSign';

interface ReasonStepProps {
  /**
   * Undefined until a reason is picked. The button tests for a truthy value, so an id of 0 would
   * count as no choice.
   */
  chosen?: number;
  onChoose: (id: number) => void;
  onCancel: () => void;
  onSubmit: () => void;
}

/**
 * The blacklist row above the reasons is drawn as ticked and has no press handler: it tells the
 * member something and can't be switched off. The reasons act as radio buttons, with aria-checked
 * for screen readers and the id in the test ID, so reason 15 is found as report-reason-15.
 */
export function ReasonStep({ chosen, onChoose, onCancel, onSubmit }: ReasonStepProps) {
  const { getDico } = useDictionary();
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <ReportSign />
        <Heading accessibilityRole="header" textAlign="center">
          {getDico('report_abuse_title')}
        </Heading>
        <Span textAlign="center">{getDico('select_a_reason_from_list_below')}</Span>
        <Span color={STYLES.NEUTRAL_BLUE_600} size={12} textAlign="center">
          {getDico('your_report_will_remain_anonymous')}
        </Span>
      </View>
      <View style={styles.row} testID="checkbox">
        <Choice isChosen label={getDico('add_to_my_blacklist')} />
      </View>
      <ScrollView style={styles.reasons}>
        <ChoiceGroup question={getDico('select_a_reason_from_list_below')}>
          {ReportAbuse.getAll().map(({ id, name }, i) => (
            <Touchable
              key={id}
              accessibilityLabel={getDico(name)}
              accessibilityRole="radio"
              aria-checked={id === chosen}
              onPress={() => onChoose(id)}
              style={[styles.row, i > 0 && styles.divided, id === chosen && styles.chosen]}
              testID={`report-reason-${id}`}
            >
              <Choice isChosen={id === chosen} label={getDico(name)} />
            </Touchable>
          ))}
        </ChoiceGroup>
      </ScrollView>
      <RowSpace style={styles.controls}>
        <Link onPress={onCancel} testID="cancel" text={getDico('cancel')} />
        <BtnGreen disabled={!chosen} onPress={onSubmit} testID="submit">
          <BtnTextWhite color={inkOnBtnGreen(!chosen)}>{getDico('submit')}</BtnTextWhite>
        </BtnGreen>
      </RowSpace>
    </View>
  );
}

/**
 * Returns a fragment without a layout of its own. It has to sit in a parent with styles.row, where
 * the label takes the free width and pushes the round box to the far edge. Without a choice the
 * colour is undefined, which leaves the text's default in place.
 */
const Choice = ({ label, isChosen }: { label: string; isChosen: boolean }) => (
  <>
    <Span color={isChosen ? STYLES.GREEN_700 : undefined} style={styles.label}>
      {label}
    </Span>
    <View style={[styles.box, isChosen && styles.checked]}>
      {isChosen && <IconCheckMyProfile />}
    </View>
  </>
);

/**
 * Shared by the borders around the list and those between its rows, so they keep the same colour.
 * The first reason gets no border of its own, because the list's thicker top border already lies
 * above it.
 */
const line = { borderColor: STYLES.NEUTRAL_BLUE_100 };

/**
 * The card may not grow beyond MODAL_MAX_HEIGHT. When the reasons need more room, the list between
 * the head and the buttons shrinks and scrolls, so both stay in view. Hiding the overflow cuts the
 * content off at the rounded corners, which the tinted background of a chosen row would otherwise
 * cover.
 */
const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    maxHeight: MODAL_MAX_HEIGHT,
    borderRadius: SPACING.SPACE_32,
    overflow: 'hidden',
    backgroundColor: STYLES.WHITE,
  },
  head: { alignItems: 'center', gap: 8, padding: SPACING.SPACE_24, paddingBottom: 8 },
  reasons: { ...line, borderTopWidth: 4, borderBottomWidth: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_16,
    paddingVertical: SPACING.SPACE_12,
    paddingHorizontal: SPACING.SPACE_24,
  },
  divided: { ...line, borderTopWidth: 1 },
  chosen: { backgroundColor: STYLES.GREEN_050 },
  label: { flex: 1 },
  box: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: STYLES.NEUTRAL_BLUE_300,
  },
  checked: { borderColor: STYLES.GREEN_500, backgroundColor: STYLES.GREEN_500 },
  controls: { paddingVertical: SPACING.SPACE_16, paddingHorizontal: SPACING.SPACE_24 },
});
