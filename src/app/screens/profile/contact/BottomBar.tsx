/*
 * Shows one bar on the bottom edge, chosen by `kind`: an invitation already sent, one to accept or
 * refuse here, or one that opens in the accept modal. The handlers come from `contact`, and the
 * notice's height is passed through to the panel. The sent bar watches a shared value and fades at
 * the end of the scroll. The answer bar reports its own height, from which ProfileView works out
 * the cut in the main photo.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { useDictionary } from '@/app/hooks/use-dictionary';

import { CrossButton, PillButton } from './buttons';
import type { getBottomBar } from './controls';
import { ButtonRow, InvitationHeading, Panel } from './panel';
import type { ContactActions } from './use-contact-actions';

interface BarProps {
  contact: ContactActions;
  bottomInfoHeight: number;
}

interface BottomBarProps extends BarProps {
  /**
   * Follows the return type of `getBottomBar`, less the empty case, for which ProfileView mounts
   * no bar.
   */
  kind: NonNullable<ReturnType<typeof getBottomBar>>;
  name: string;
  isEndReached: SharedValue<boolean>;
  /** Of the one bar that doesn't say whose invitation it is. */
  setAnswerHeight: (height: number) => void;
}

/** Keeps a waiting invitation in sight wherever the profile is scrolled to. */
export function BottomBar(props: BottomBarProps) {
  const { kind, name, isEndReached, setAnswerHeight, ...bar } = props;
  const { getDico } = useDictionary();
  if (kind === 'sent')
    return (
      <UntilTheEnd isEndReached={isEndReached}>
        <AlreadySentInvitationBar
          {...bar}
          infoText={getDico('you_already_sent_an_invitation_to_user', { user: name })}
          onView={bar.contact.onPressOpenInvitations}
          viewLabel={getDico('to_open')}
        />
      </UntilTheEnd>
    );
  // The height is known only after layout, so ProfileView first draws with 0 and adjusts once this
  // reports.
  if (kind === 'answer')
    return (
      <View
        onLayout={({ nativeEvent }) => setAnswerHeight(nativeEvent.layout.height)}
        style={styles.edge}
      >
        <AnswerInvitationBar {...bar} />
      </View>
    );
  // Any kind not handled above ends here. The button relies on AcceptRequestModal, which
  // ProfileView mounts whenever there is a bar.
  return (
    <View style={styles.edge}>
      <AlreadySentInvitationBar
        {...bar}
        infoText={getDico('you_have_already_sent_an_invitation_to_user', { name })}
        onView={bar.contact.openAcceptModal}
        viewLabel={getDico('see_invite')}
      />
    </View>
  );
}

interface AlreadySentProps extends BarProps {
  infoText: string;
  viewLabel: string;
  onView: () => void;
}

/**
 * Without `onPressSkip` the cross is left out and the view button stands centred on its own.
 */
const AlreadySentInvitationBar = ({ contact, infoText, viewLabel, ...bar }: AlreadySentProps) => (
  <Panel bottomInfoHeight={bar.bottomInfoHeight} gap={48} testID="invitation-bar">
    <InvitationHeading>{infoText}</InvitationHeading>
    <ButtonRow isCentred={!contact.onPressSkip}>
      {contact.onPressSkip && <CrossButton onPress={contact.onPressSkip} testID="bar-skip" />}
      <PillButton onPress={bar.onView} testID="bar-view" text={viewLabel} />
    </ButtonRow>
  </Panel>
);

function AnswerInvitationBar({ contact, bottomInfoHeight }: BarProps) {
  const { getDico } = useDictionary();
  // Both buttons are off while the store reports an update running, so a second tap here can't
  // send another or an opposite answer before the first is done.
  const isAnswering = useSelector(
    (state: ApplicationState) => state.updateContactRequests.isFetching,
  );
  return (
    <Panel bottomInfoHeight={bottomInfoHeight} testID="answer-bar">
      <ButtonRow>
        <CrossButton
          disabled={isAnswering}
          label="refuse"
          onPress={contact.onRefuseInvitation}
          testID="bar-refuse"
        />
        <PillButton
          disabled={isAnswering}
          onPress={contact.openAcceptModal}
          testID="bar-accept"
          text={getDico('accept')}
        />
      </ButtonRow>
    </Panel>
  );
}

/** Gives way at the end of the profile, where the same words and buttons stand. */
function UntilTheEnd({
  isEndReached,
  children,
}: Pick<BottomBarProps, 'isEndReached'> & { children: ReactNode }) {
  // Runs again when `isEndReached` flips. The timing starts from the current opacity, so scrolling
  // back in the middle of a fade turns it round without a jump.
  const opacity = useDerivedValue(() =>
    isEndReached.get() ? withTiming(0, { duration: 200 }) : withTiming(1, { duration: 300 }),
  );
  // A bar that is merely transparent would still lie over the buttons at the end of the profile,
  // so at 0 it leaves the layout. At 0.3 it is still there.
  const fading = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    display: opacity.get() > 0 ? 'flex' : 'none',
  }));
  return <Animated.View style={[styles.edge, fading]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ edge: { position: 'absolute', left: 0, right: 0, bottom: 0 } });
