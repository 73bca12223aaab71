/*
 * Shows the invitations that useHighlightInvitationContent supplies in a card with one button, and
 * requests them if the store has none. The hook supplies the content, the button's text and what a
 * press does; this component adds the frame and the cross, which dispatches
 * updateReadHighlightedInvitations. Nothing is drawn while the hook's data is empty.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';

import {
  getHighlightedInvitations,
  selectIsMan,
  updateReadHighlightedInvitations,
  type ApplicationState,
} from '@dmrdev/valtry';
import { Back } from '@/app/components/Back';
import { BtnGreen } from '@/app/components/button-shells';
import { BtnTextWhite } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

import { Card } from '../Card';
import { useHighlightInvitationContent } from './use-highlight-invitation-content';

/** A man's unread invitations, until he answers or puts them aside. */
export function HighlightedInvitation() {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const store = useStore<ApplicationState>();
  const isMan = useSelector(selectIsMan);
  const isFetching = useSelector(
    (state: ApplicationState) => state.highlightedInvitations.isFetching,
  );
  const { box, buttonText, data, isMulti, handleButtonPress } = useHighlightInvitationContent(true);

  // Looks at the store on mounting instead of subscribing, so later changes of the data don't
  // trigger another request. An empty list is truthy and counts as loaded.
  useEffect(() => {
    if (!store.getState().highlightedInvitations.data) store.dispatch(getHighlightedInvitations());
  }, [store]);

  // Hides the card during a repeated request too, even if earlier invitations are still there.
  if (!data.length || isFetching) return null;
  // With several invitations the box is pulled up over the title line. Its wrapper is box-none, so
  // it takes no taps itself and the cross beneath can still be pressed.
  return (
    <Card
      aside={
        <Back
          color={STYLES.NEUTRAL_BLUE_900}
          iconName="close"
          onPress={() => dispatch(updateReadHighlightedInvitations())}
          size={20}
          style={styles.close}
        />
      }
      style={styles.card}
      testID="highlighted-invitation"
      title={getDico(isMan ? 'they_invite_you_to_chat_man' : 'they_invite_you_to_chat')}
    >
      {/* Its empty upper edge lies on the cross. */}
      <View pointerEvents="box-none" style={isMulti && styles.several}>
        {box}
      </View>
      <BtnGreen onPress={() => handleButtonPress()} testID="highlighted-invitation-btn">
        <BtnTextWhite>{getDico(buttonText)}</BtnTextWhite>
      </BtnGreen>
    </Card>
  );
}

const styles = StyleSheet.create({
  // What stands in it has margins of its own.
  card: { gap: 0 },
  several: { marginTop: -SPACING.SPACE_24 },
  close: { paddingTop: 3 },
});
