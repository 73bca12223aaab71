/*
 * Draws a bottom sheet with a touchable row for each option, its texts looked up in the
 * dictionary. It holds no state: visibility and dismissal go straight on to the modal shell. A
 * press runs the option's action and nothing else, so an action that should close the sheet has to
 * do so itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Centered } from '@/app/components/containers';
import { BottomModal } from '@/app/components/modals/shells/BottomModal';
import { BtnText, Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

/**
 * The title serves as the React key and as part of the test ID too, so two options in one menu
 * must not share a title.
 */
interface MenuOption {
  /** Both are dictionary keys. */
  title: string;
  description: string;
  icon: ReactNode;
  action: () => void;
}

interface MenuProps {
  visible: boolean;
  onDismiss: () => void;
  /**
   * A false entry draws nothing, which lets a caller write a condition in place, as in isAccepted
   * && { ... }.
   */
  options: (MenuOption | false)[];
}

/** A sheet of options that explain themselves; each action closes it. */
export function Menu({ options, ...sheet }: MenuProps) {
  const { getDico } = useDictionary();
  return (
    <BottomModal {...sheet} closeColor={STYLES.NEUTRAL_BLUE_400} showClose>
      {options.map(
        (option) =>
          option && (
            <Touchable
              key={option.title}
              onPress={option.action}
              style={styles.row}
              testID={`menu-${option.title}`}
            >
              <Centered style={styles.icon}>{option.icon}</Centered>
              <View style={styles.texts}>
                <BtnText textAlign="left" textTransform="uppercase">
                  {getDico(option.title)}
                </BtnText>
                <Span color={STYLES.NEUTRAL_BLUE_600} lineHeight={20}>
                  {getDico(option.description)}
                </Span>
              </View>
            </Touchable>
          ),
      )}
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACING.SPACE_16, paddingVertical: SPACING.SPACE_16 },
  icon: { width: 24, height: 24 },
  texts: { flex: 1, gap: 4, paddingTop: 3 },
});
