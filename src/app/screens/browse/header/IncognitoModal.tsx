/*
 * Lays out a bottom sheet with a text on the incognito mode, how long it still lasts and a switch
 * to turn it off. The switch shows what the store's profile says and keeps no state of its own.
 * Turning it off closes the sheet first and then sends the profile update, so the result is seen
 * outside the sheet.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import { selectMe, updateMyProfil, type ApplicationState } from '@dmrdev/valtry';
import { RowSpace } from '@/app/components/containers';
import { Toggle } from '@/app/components/fields/choices/Toggle';
import { BottomModal } from '@/app/components/modals/shells/BottomModal';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useIncognitoValidity } from '@/app/hooks/use-incognito-validity';
import { IconIncognito } from '@/app/icons/premium';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

// The sheet is dark in both themes.
const { GREEN_400, NEUTRAL_BLUE_900, WHITE } = LIGHT_COLORS;

/** Explains the incognito mode, and lets the member leave it. */
export function IncognitoModal(sheet: { visible: boolean; onDismiss: () => void }) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const me = useSelector(selectMe);
  // True while a profile update is under way, whichever part of the profile it is about; leave()
  // does nothing until it has ended.
  const isSaving = useSelector((state: ApplicationState) => state.updatedProfil.isFetching);
  // The validity line is drawn only when both of these are set. The Boolean() around them matters:
  // a bare 0 from number && date would be rendered as text outside a Text element, which React
  // Native refuses.
  const { incognitoUse: number, incognitoExpiredDate: date } = me;
  const validity = useIncognitoValidity();

  // Gets the switch's new value. Only turning off is handled: a change to on returns early, and so
  // does one during a save, which also leaves the sheet open.
  function leave(isOn: boolean) {
    if (isOn || isSaving) return;
    sheet.onDismiss();
    dispatch(updateMyProfil(me.uuid, { account: { incognito_enable: 0 } }));
  }

  return (
    <BottomModal {...sheet} closeColor={WHITE} containerStyle={styles.sheet} showClose>
      <View style={styles.content}>
        <View style={styles.ring}>
          <IconIncognito height={76} width={76} />
        </View>
        <PrimaryText accessibilityRole="header" style={[styles.text, styles.title]}>
          {getDico('title_1_incognito_mode')}
        </PrimaryText>
        <PrimaryText style={styles.text}>{getDico('description_4_incognito_mode')}</PrimaryText>
        {Boolean(number && date) && (
          <PrimaryText style={[styles.text, styles.validity]}>{validity}</PrimaryText>
        )}
        <RowSpace style={styles.row}>
          <PrimaryText color={WHITE}>{getDico('incognito_switch')}</PrimaryText>
          <Toggle
            label={getDico('incognito_switch')}
            onChange={leave}
            onColor={GREEN_400}
            testID="incognito-switch"
            value={Boolean(me.incognitoEnable)}
          />
        </RowSpace>
      </View>
    </BottomModal>
  );
}

/**
 * The ring is a circle because its radius is half its outer size: the icon's 76 plus a border of 2
 * on either side makes 80, and half of that is 40. Change the icon's size and the radius has to
 * follow.
 */
const styles = StyleSheet.create({
  sheet: { backgroundColor: NEUTRAL_BLUE_900 },
  content: { alignItems: 'center', gap: SPACING.SPACE_16 },
  ring: { borderWidth: 2, borderRadius: 40, borderColor: WHITE },
  text: { lineHeight: 24, textAlign: 'center', color: WHITE },
  title: { fontSize: 24, lineHeight: 30, fontFamily: STYLES.FONT_RECIFEDISPLAY_B },
  validity: { color: GREEN_400 },
  row: { alignSelf: 'stretch', marginVertical: SPACING.SPACE_24 },
});
