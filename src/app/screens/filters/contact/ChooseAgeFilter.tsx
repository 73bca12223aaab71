import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ChoiceGroup } from '@/app/components/fields/choices/ChoiceGroup';
import { Glyph } from '@/app/components/Glyph';
import { Backdrop } from '@/app/components/modals/Backdrop';
import { Window } from '@/app/components/modals/Window';
import { Span } from '@/app/components/text';
import { SPACING, STYLES } from '@/app/theme';
import { measureOnScreen, useScreenSize, type Frame } from '@/platform/screen';
import { Touchable } from '@/platform/touchable';

interface ChooseAgeFilterProps {
  age: number;
  range: [youngest: number, oldest: number];
  onChange: (age: number) => void;
  /** For screen readers. */
  label: string;
  testID: string;
}

const ROW = 24;
/** How much of the list shows above the current age. */
const LEAD = 50;

/** An age in a pill, which unfolds into the list of those to choose from. */
export function ChooseAgeFilter(props: ChooseAgeFilterProps) {
  const { age, label, testID } = props;
  const pill = useRef<View>(null);
  const [anchor, setAnchor] = useState<Frame>();
  return (
    <View ref={pill} collapsable={false} style={styles.frame}>
      <Current
        age={age}
        label={label}
        onPress={async () => setAnchor(await measureOnScreen(pill.current!))}
        testID={testID}
      />
      {anchor && <AgeList {...props} anchor={anchor} onClose={() => setAnchor(undefined)} />}
    </View>
  );
}

type CurrentProps = Pick<ChooseAgeFilterProps, 'age' | 'label' | 'testID'> & { onPress(): void };

const Current = ({ age, label, ...button }: CurrentProps) => (
  <Touchable {...button} accessibilityLabel={`${label} ${age}`} style={styles.current}>
    <Span fontFamily={STYLES.FONT_WORKSANS_SB}>{age}</Span>
    <Glyph color={STYLES.NEUTRAL_BLUE_900} name="chevron-down" size={16} />
  </Touchable>
);

function AgeList(props: ChooseAgeFilterProps & { anchor: Frame; onClose: () => void }) {
  const { age, range, onChange, label, testID, anchor, onClose } = props;
  const screen = useScreenSize();
  const list = useRef<ScrollView>(null);
  const ages = Array.from({ length: range[1] - range[0] + 1 }, (_, index) => range[0] + index);
  const maxHeight = screen.height / 3;
  const top = Math.min(anchor.y, screen.height - maxHeight - SPACING.SPACE_16);

  return (
    <Window aria-label={label} onBack={onClose}>
      <Backdrop onPress={onClose} />
      <View
        style={[
          styles.frame,
          styles.panel,
          { top, left: anchor.x, width: anchor.width, maxHeight },
        ]}
      >
        <Current
          age={age}
          label={label}
          onPress={onClose}
          testID={`${testID}-active-item-${age}`}
        />
        <ScrollView
          ref={list}
          onContentSizeChange={() =>
            list.current?.scrollTo({ y: ages.indexOf(age) * ROW - LEAD, animated: false })
          }
          testID={`${testID}-scroll`}
        >
          <ChoiceGroup closes question={label}>
            {ages.map((one) => (
              <Touchable
                key={one}
                accessibilityRole="radio"
                aria-checked={one === age}
                onPress={() => {
                  onChange(one);
                  onClose();
                }}
                style={[styles.row, one === age && styles.chosen]}
                testID={`${testID}-item-${one}`}
              >
                <Span>{one}</Span>
              </Touchable>
            ))}
          </ChoiceGroup>
        </ScrollView>
      </View>
    </Window>
  );
}

const styles = StyleSheet.create({
  frame: {
    borderWidth: 1,
    borderRadius: SPACING.SPACE_16,
    borderColor: STYLES.NEUTRAL_BLUE_200,
    backgroundColor: STYLES.WHITE,
  },
  panel: { position: 'absolute', overflow: 'hidden', borderColor: STYLES.SEA_400 },
  current: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: 62,
    height: 32,
    paddingLeft: SPACING.SPACE_12,
    paddingRight: SPACING.SPACE_8,
  },
  row: { height: ROW, justifyContent: 'center', paddingLeft: SPACING.SPACE_12 },
  chosen: { backgroundColor: STYLES.GREEN_050 },
});
