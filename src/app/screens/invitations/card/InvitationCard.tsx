import { BlurView } from 'expo-blur';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';

import { MAN, type ApplicationState } from '@dmrdev/valtry';
import { Row } from '@/app/components/containers';
import { CardButton } from '@/app/components/modals/layouts/CardButton';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconProhibit } from '@/app/icons/chat';
import { ReactedContent } from '@/app/screens/discovery/invitations/ReactedContent';
import { SPACING, STYLES, themeModeText } from '@/app/theme';
import { Coverable } from '@/platform/coverable';

import { isBusy } from '../requests';
import { AnswerButton } from './AnswerButton';
import { CardMenu } from './CardMenu';
import { MessageBubble } from './MessageBubble';
import { Sender } from './Sender';
import type { CardProps } from './types';

interface ShownCardProps extends CardProps {
  isRefused?: boolean;
  /** Answered elsewhere, or taken back: it only keeps its place. */
  isGone?: boolean;
  /** Another card may be under the thumb than a moment ago. */
  isMoving?: boolean;
}

/** One invitation: who, about what, and what the member can do with it. */
export function InvitationCard({ isRefused, isGone = false, isMoving, ...card }: ShownCardProps) {
  const { item, viewer, actions } = card;
  const { isMan, isPremium } = viewer;
  const isSuper = Boolean(!isRefused && item.isSuper && (!isMan || item.initBy));
  // In his list because she accepted it: his own words are no secret to him.
  const isMine = isMan && item.initBy === MAN;
  const isInactive = Boolean(item.invisible);
  const store = useStore<ApplicationState>();
  /** A button that rests lets a second tap through to its card. */
  function open() {
    if (!isMoving && !isBusy(store.getState())) actions.onOpen(item);
  }
  const accept = (
    <AnswerButton answer="accept" isResting={isMoving} onPress={() => actions.onAccept(item)} />
  );
  return (
    <View style={[styles.frame, isGone && styles.gone]} testID="invitation-profile-item">
      <Coverable isCovered={isInactive || isGone}>
        {/* Keys and screen readers open the profile through the sender, and reach the buttons. */}
        <Pressable
          accessible={false}
          onPress={open}
          style={({ pressed }) => [styles.card, pressed && styles.pressed, isSuper && styles.super]}
          tabIndex={-1}
        >
          <Row alignItems="flex-start" style={styles.top}>
            <Sender {...card} isSuper={isSuper} />
            <View style={styles.side}>
              <CardMenu {...card} />
              {isRefused && !isMan && accept}
            </View>
          </Row>
          {(!isMine || item.message) && (
            <MessageBubble
              isHidden={!isPremium && !isMine && Boolean(item.message)}
              isMine={isMine}
              isSuper={isSuper}
              item={item}
            />
          )}
          {item.reaction && (
            <ReactedContent
              blurValue={isPremium ? 0 : 8}
              isOfOther={isMine}
              reaction={item.reaction}
            />
          )}
          {isMan && <WriteButton onPress={() => actions.onDiscuss(item)} />}
          {!isMan && !isRefused && (
            <Row justifyContent="flex-end" style={[styles.answers, isGone && styles.unseen]}>
              <AnswerButton
                answer="refuse"
                isResting={isMoving}
                onPress={() => actions.onRefuse(item)}
              />
              {accept}
            </Row>
          )}
        </Pressable>
      </Coverable>
      {isInactive && <InactiveCover />}
    </View>
  );
}

const WriteButton = ({ onPress }: { onPress: () => void }) => (
  <CardButton
    disabled={useSelector(isBusy)}
    onPress={onPress}
    testID="write-message"
    text="write_message"
  />
);

function InactiveCover() {
  const { getDico } = useDictionary();
  return (
    <BlurView intensity={50} style={StyleSheet.absoluteFill} tint={themeModeText}>
      <View style={styles.cover}>
        <IconProhibit />
        <PrimaryText fontFamily={STYLES.FONT_WORKSANS_M} textAlign="center">
          {getDico('account_not_active')}
        </PrimaryText>
      </View>
    </BlurView>
  );
}

const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    marginBottom: SPACING.SPACE_16,
    borderWidth: 1,
    borderRadius: SPACING.SPACE_16,
    borderColor: STYLES.SAPPHIRE_300,
  },
  gone: { opacity: 0.4, pointerEvents: 'none' },
  unseen: { opacity: 0 },
  card: {
    alignItems: 'center',
    gap: SPACING.SPACE_12,
    padding: SPACING.SPACE_16,
    backgroundColor: STYLES.SAPPHIRE_100,
  },
  pressed: { backgroundColor: STYLES.SAPPHIRE_050 },
  super: { backgroundColor: STYLES.GOLD_100 },
  top: { alignSelf: 'stretch', gap: SPACING.SPACE_8 },
  side: { alignItems: 'center', gap: SPACING.SPACE_8 },
  answers: { alignSelf: 'stretch', gap: SPACING.SPACE_16 },
  cover: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACE_8,
    padding: SPACING.SPACE_24,
    // The words must be readable over any photo.
    backgroundColor: `${STYLES.WHITE}99`,
  },
});
