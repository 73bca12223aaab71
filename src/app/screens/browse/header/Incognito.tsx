/*
 * Shows the incognito icon as a button, with a tooltip hanging from it and a sheet behind it. The
 * tooltip's state lives in the store, so it can be opened from elsewhere, while the sheet's is
 * local to the component. A press on the icon swaps the one for the other: the sheet opens and the
 * tooltip closes.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import {
  displayIncognitoTooltip,
  setActiveModalSearchScreen,
  type ApplicationState,
} from '@dmrdev/valtry';
import { Row } from '@/app/components/containers';
import { FloatingMenu } from '@/app/components/menus/FloatingMenu';
import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconIncognito, IconIncognitoMode } from '@/app/icons/premium';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { IncognitoModal } from './IncognitoModal';

/** Stands in the logo's place while the member browses unseen. */
export function Incognito() {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  // The tooltip is anchored to this view. Its collapsable={false} keeps React Native from
  // flattening the wrapper away on Android, which would leave the ref without a native view.
  const badge = useRef<View>(null);
  const hasTooltip = useSelector((state: ApplicationState) => state.inconigtoTooltip.open);
  const [isExplained, setIsExplained] = useState(false);

  // Resets two pieces of store state together, the tooltip's flag and the active modal of the
  // search screen. Whoever closes the tooltip should go through here, so that neither is left
  // behind.
  function closeTooltip() {
    dispatch(displayIncognitoTooltip(false));
    dispatch(setActiveModalSearchScreen(''));
  }

  // Also runs when no tooltip is open; the two dispatches then just set the closed state once
  // more.
  function explain() {
    setIsExplained(true);
    closeTooltip();
  }

  return (
    <View ref={badge} collapsable={false}>
      <Touchable
        accessibilityLabel={getDico('title_1_incognito_mode')}
        onPress={explain}
        testID="btn-incognito-tooltip-close"
      >
        <IconIncognito />
      </Touchable>
      {hasTooltip && (
        <FloatingMenu
          anchor={badge}
          backdropColor="rgba(0, 0, 0, 0.5)"
          onClose={closeTooltip}
          position="bottom"
          role="status"
        >
          <Row style={styles.tooltip} testID="incognito-mode-tooltip-content">
            <IconIncognitoMode color={STYLES.NEUTRAL_BLUE_900} />
            <Span fontFamily={STYLES.FONT_WORKSANS_M} lineHeight={18}>
              {getDico('incognito_mode_tooltip')}
            </Span>
          </Row>
        </FloatingMenu>
      )}
      <IncognitoModal onDismiss={() => setIsExplained(false)} visible={isExplained} />
    </View>
  );
}

const styles = StyleSheet.create({
  tooltip: {
    gap: SPACING.SPACE_12,
    padding: SPACING.SPACE_16,
    paddingRight: SPACING.SPACE_32,
    borderRadius: SPACING.SPACE_32,
    backgroundColor: STYLES.WHITE,
  },
});
