import { StyleSheet, View } from 'react-native';

import { toNumber } from '@dmrdev/valtry';
import { Back } from '@/app/components/Back';
import { Row } from '@/app/components/containers';
import { Glyph } from '@/app/components/Glyph';
import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { Avatar } from '@/app/components/portraits/Avatar';
import { HeardText, Name, Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';
import { useScreenSize } from '@/platform/screen';
import { Touchable } from '@/platform/touchable';

import { CallButton } from '../calls/CallButton';
import { useChat } from '../chat-context';
import { RoundButton } from '../RoundButton';
import { onPressBack, useChatActions } from '../use-chat-actions';
import { useIsLoadingMessages } from '../use-chat-state';
import { RevealButton } from './RevealButton';

/** As far as the button beside it allows. */
const DOTS_SLOP = { top: 12, bottom: 12, left: 4, right: 12 };

export function ChatHeader({ isCallHeldBack }: { isCallHeldBack: boolean }) {
  const { getDico } = useDictionary();
  const { partner, rights, openDialog } = useChat();
  const { onViewProfile } = useChatActions();
  const { name, thumbnail, entity, isHijab, online } = partner;
  const { width } = useScreenSize();
  // Beside three buttons a second line would break the name in mid-word.
  const isCrowded = width < 360 && Boolean(rights.blurAvatarState);

  return (
    <DefaultHeader
      left={
        <Row style={styles.left}>
          <Back onPress={onPressBack} testID="back-btn" />
          <HeardText accessibilityRole="header" aria-level={1}>
            {name}
          </HeardText>
          <Touchable
            accessibilityHint={getDico('description_activate_deactivate_3_audio_call')}
            onPress={onViewProfile}
            style={styles.partner}
            testID="chat-view-profile-btn"
          >
            <Avatar
              borderRadius={8}
              entity={entity}
              isHijab={isHijab}
              size={40}
              thumbnail={thumbnail && `${thumbnail}?width=80`}
            />
            <View style={styles.lines}>
              <Name
                numberOfLines={isCrowded ? 1 : 2}
                style={[styles.name, { maxWidth: width * 0.32 }]}
                testID="name"
              >
                {name}
              </Name>
              <Presence online={toNumber(online)} />
            </View>
          </Touchable>
        </Row>
      }
      right={
        <Row style={styles.buttons}>
          <CallButton isHeldBack={isCallHeldBack} />
          <RevealButton />
          <RoundButton
            hitSlop={DOTS_SLOP}
            label="description_activate_deactivate_1_audio_call"
            onPress={() => openDialog({ name: 'options' })}
            testID="thread-menu"
          >
            <Glyph color={STYLES.NEUTRAL_BLUE_900} name="dots-horizontal" size={24} />
          </RoundButton>
        </Row>
      }
    />
  );
}

const PRESENCES: Record<number, { text: string; color: string; dot: string } | undefined> = {
  1: { text: 'online', color: STYLES.SUCCESS_600, dot: STYLES.GREEN_400 },
  2: { text: 'recently_connected', color: STYLES.GOLD_700, dot: STYLES.GOLD_400 },
};

/** Says nothing while the conversation loads, which may bring other news. */
function Presence({ online }: { online: number }) {
  const { getDico } = useDictionary();
  const isLoading = useIsLoadingMessages();
  const presence = PRESENCES[online];
  if (isLoading || !presence) return null;
  return (
    <Row style={styles.presence}>
      <View style={[styles.dot, { backgroundColor: presence.dot }]} />
      <Span color={presence.color} numberOfLines={1} size={12}>
        {getDico(presence.text)}
      </Span>
    </Row>
  );
}

const styles = StyleSheet.create({
  left: { flex: 1, gap: 12 },
  partner: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  lines: { flexShrink: 1 },
  name: { lineHeight: 19 },
  presence: { gap: 4 },
  dot: { width: 4, height: 4, borderRadius: 2 },
  buttons: { gap: 4, marginLeft: 4, marginRight: -8 },
});
