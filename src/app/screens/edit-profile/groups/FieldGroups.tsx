/*
 * Draws one side's questions in groups, each with the share of it that is filled in. Stored
 * answers go into useAnswers, which lays the unsaved ones over them; drawRow turns the merged
 * values into rows, and the groups are counted over the rows that were really drawn. A row reports
 * back twice: onChange puts its answer on top, onAnswered takes it away again.
 */
import { Fragment, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { percentageMatchFieldGroupProfile } from '@dmrdev/valtry';
import type { FieldEditorProps } from '@/app/components/fields/editors/types';
import { UpdateFieldMyProfile } from '@/app/components/fields/editors/UpdateFieldMyProfile';
import { SPACING, STYLES } from '@/app/theme';

import { LIMIT_QUESTION } from '../answers/answer-rules';
import { FIELDS, toEditorProps } from '../fields/table';
import type { Answers, Whom } from '../fields/types';
import { useAsked } from '../fields/use-asked';
import { GROUPS, putInOrder } from './groups';
import { PercentageAndStyleItem } from './PercentageAndStyleItem';
import { useAnswers } from './use-answers';

/** Fits every editor: each knows what its own field holds. */
type Input = FieldEditorProps<unknown>['input'] & { value: never };

interface FieldGroupsProps {
  whom: Whom;
  /** What the profile holds. */
  stored: Answers;
  /** The rows that have an editor of their own, by their keys. */
  ownRows: Record<string, (input: Input) => ReactNode>;
}

/** Every question about the member, or about the partner, in groups. */
export function FieldGroups({ whom, stored, ownRows }: FieldGroupsProps) {
  const asked = useAsked();
  const { getDico } = asked;
  const { values, change, settle } = useAnswers(stored);

  // A row in ownRows goes first, so its key needn't stand in FIELDS. All other keys in GROUPS
  // must, or the lookup of FIELDS[name][whom] throws.
  function drawRow(name: string) {
    const value = (values[name] ?? '') as never;
    const input = {
      name,
      value,
      onChange: (next: unknown) => change(name, next),
      onAnswered: () => settle(name),
    };
    if (ownRows[name]) return ownRows[name](input);
    // The unsaved answers count here too, so a question that depends on another comes or goes at
    // once, without waiting for the server.
    const question = FIELDS[name][whom]?.(asked, values);
    if (!question) return null;
    return <UpdateFieldMyProfile {...toEditorProps(name, whom, question, getDico)} input={input} />;
  }

  const drawn = GROUPS[whom].map((group) => {
    // Rows without content drop out before the counting: a question that this member isn't asked
    // can't hold the percentage down.
    const rows = group.keys.map((key) => ({ key, row: drawRow(key) })).filter(({ row }) => row);
    return { ...group, rows, keys: rows.map(({ key }) => key) };
  });
  const completion = (answers: Answers) =>
    drawn.map(({ keys }) => percentageMatchFieldGroupProfile(keys, answers));
  // Only what the server holds is remembered, so that a refused answer doesn't count on.
  const reached = useLastAboveZero(completion(stored));
  // Position ties drawn, completion and reached together, so any reordering has to wait until
  // rendering. If a group stored at 40 falls to 0 through an unsaved change, it still shows 40.
  const groups = completion(values).map((now, i) => ({
    ...drawn[i],
    percentage: now || reached[i],
  }));

  return (
    <View style={styles.groups}>
      {(whom === 'me' ? putInOrder(groups) : groups).map(
        ({ title, subTitle, percentage, rows }) => (
          <PercentageAndStyleItem
            key={title}
            percentage={subTitle ? undefined : percentage}
            styleContent={whom === 'you' && styles.wishes}
            subTitle={getDico(subTitle, { number: LIMIT_QUESTION })}
            title={getDico(title)}
          >
            {rows.map(({ key, row }) => (
              <Fragment key={key}>{row}</Fragment>
            ))}
          </PercentageAndStyleItem>
        ),
      )}
    </View>
  );
}

/**
 * Remembers, by position, the last number that wasn't zero: with [50, 0] kept and [0, 20] coming
 * in, the result is [50, 20]. The state is set while rendering, which React allows for a
 * component's own state; the comparison ends the loop, since kept equals next the second time.
 */
function useLastAboveZero(numbers: number[]) {
  const [kept, setKept] = useState(numbers);
  const next = numbers.map((number, i) => number || kept[i]);
  if (next.join() !== kept.join()) setKept(next);
  return next;
}

const styles = StyleSheet.create({
  groups: { gap: SPACING.SPACE_24 },
  wishes: { padding: SPACING.SPACE_16, borderWidth: 0, backgroundColor: STYLES.WHITE },
});
