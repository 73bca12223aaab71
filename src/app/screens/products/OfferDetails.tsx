/*
 * Shows an info button that opens the legal text of super invitations in a dialog of its own.
 * Whether it is open is kept here, so the sheet around it has nothing to pass or to track.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { BaseModal } from '@/app/components/modals/BaseModal';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconInfo } from '@/app/icons/navigation';
import { LegalTextProduction } from '@/app/screens/offers/legal/LegalTextProduction';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

/** The small print of super invitations, behind a button. */
export function OfferDetails() {
  const { getDico } = useDictionary();
  // Starts closed at each mount; the button opens the dialog and its dismissal closes it.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Touchable onPress={() => setIsOpen(true)} style={styles.row} testID="offer-details">
        <IconInfo color={STYLES.NEUTRAL_BLUE_800} height={16} width={16} />
        <PrimaryText color={STYLES.NEUTRAL_BLUE_800} size={14}>
          {getDico('infos_sur_offre')}
        </PrimaryText>
      </Touchable>
      <BaseModal
        closeIconColor={STYLES.NEUTRAL_BLUE_900}
        containerStyle={styles.dialog}
        isShowCloseIcon
        onDismiss={() => setIsOpen(false)}
        visible={isOpen}
      >
        <ScrollView contentContainerStyle={styles.text}>
          <LegalTextProduction nameProduction="SUPER_INVITATION" />
        </ScrollView>
      </BaseModal>
    </>
  );
}

/**
 * The minimum height keeps the row easy to touch, though its icon is only 16 high. The side
 * padding of `text` belongs to the scrolled content and comes on top of the dialog's own.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACE_8,
    minHeight: 44,
    marginTop: SPACING.SPACE_8,
  },
  dialog: {
    width: '90%',
    padding: SPACING.SPACE_16,
    borderRadius: 16,
    backgroundColor: STYLES.WHITE,
    pointerEvents: 'auto',
  },
  text: { paddingHorizontal: SPACING.SPACE_16 },
});
