import { useState, type RefObject } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { Row } from '@/app/components/containers';
import { Glyph } from '@/app/components/Glyph';
import { Span } from '@/app/components/text';
import { useBottomEdge } from '@/app/hooks/use-bottom-edge';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';

import { useChatActions } from '../use-chat-actions';
import { RecordingStrip } from '../voice/RecordingStrip';
import { VoiceRecordButton } from '../voice/VoiceRecordButton';
import { ClearButton, GifButton, PhotoButton, SendButton } from './ComposerButtons';
import { GiphyList } from './GiphyList';
import { GrowingField } from './GrowingField';
import { ReplyPreview } from './ReplyPreview';
import { useComposer, type ComposerProps } from './use-composer';
import { WarningModalInsultsWord } from './WarningModalInsultsWord';

interface ChatInputBarProps extends ComposerProps {
  field: RefObject<TextInput | null>;
}

/** The bar under the messages, in which the member writes, picks and records. */
export function ChatInputBar({ field, ...props }: ChatInputBarProps) {
  const { sending, onScrollToBottom } = props;
  const { answered } = sending.draft;
  const { getDico } = useDictionary();
  const bottom = useBottomEdge();
  const { addToBlacklist } = useChatActions();
  const { canSend, hasText, draft, gifs, recorder, warning, ...composer } = useComposer(props);
  const { isRecordingVoice, isLockRecording } = recorder;
  const isVerified = useSelector(
    ({ monprofil }: ApplicationState) => !monprofil.monprofil.requireValidateBy,
  );

  const [isTall, setIsTall] = useState(false);

  function send() {
    composer.send();
    // In a browser the button has taken the focus, and with it the keyboard.
    if (hasText) field.current?.focus();
  }

  function selectGif(id: string) {
    gifs.select(id);
    sending.onTyping(true);
  }

  function block() {
    draft.clear();
    composer.closeInsultWarning();
    addToBlacklist();
  }

  return (
    <View style={[styles.bar, { paddingBottom: bottom || 16 }]}>
      {warning !== '' && (
        <Row accessibilityRole="alert" style={styles.warning}>
          <Glyph color={STYLES.WHITE} name="alert-circle" size={20} />
          <Span color={STYLES.WHITE} style={styles.fill}>
            {getDico(warning)}
          </Span>
        </Row>
      )}
      {answered && (
        <ReplyPreview message={answered} onClear={() => sending.write({ answered: undefined })} />
      )}
      {gifs.isOpen && <GiphyList gifSelected={gifs.selected} onGifSelect={selectGif} />}

      <Row alignItems="flex-end" style={styles.controls}>
        {hasText && <ClearButton onPress={draft.clear} />}
        <Row
          alignItems="flex-end"
          style={[styles.group, hasText && styles.written, isTall && styles.tall]}
        >
          {!hasText && !isRecordingVoice && (
            <>
              <PhotoButton isEnabled={composer.canSendPhoto} onPress={composer.pickPhoto} />
              <GifButton isEnabled={canSend} isOpen={gifs.isOpen} onPress={composer.toggleGifs} />
            </>
          )}
          {isRecordingVoice ? (
            <RecordingStrip
              isLocked={isLockRecording}
              length={recorder.voiceLength}
              onCancel={recorder.cancelRecordingVoice}
            />
          ) : (
            <Row style={[styles.field, !canSend && styles.closed, hasText && styles.bare]}>
              <GrowingField
                ref={field}
                isEditable={canSend && isVerified}
                onChangeText={gifs.isOpen ? gifs.type : draft.type}
                onLines={(lines) => setIsTall(lines > 1)}
                onTouch={() => composer.touch() && onScrollToBottom()}
                placeholder={getDico(gifs.isOpen ? 'search_giphy' : 'your_message')}
                value={gifs.isOpen ? gifs.search : draft.text}
              />
            </Row>
          )}
          {gifs.isOpen || hasText || isLockRecording ? (
            <SendButton
              isEnabled={canSend && (!gifs.isOpen || gifs.selected !== '')}
              onPress={send}
              style={isTall && styles.inside}
            />
          ) : (
            <VoiceRecordButton
              disabled={recorder.disabledVoice}
              gestures={recorder.gestures}
              isRecordingVoice={isRecordingVoice}
              warning={warning !== ''}
            />
          )}
        </Row>
      </Row>

      {composer.isInsulting && (
        <WarningModalInsultsWord
          onBlockUser={block}
          onContinueSend={composer.sendText}
          onEditMessage={composer.closeInsultWarning}
          visible
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    gap: 12,
    padding: 12,
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    backgroundColor: STYLES.WHITE,
    boxShadow: '0 -4px 8px rgba(59, 105, 119, 0.05)',
  },
  warning: {
    position: 'absolute',
    bottom: '100%',
    left: 0,
    right: 0,
    gap: 8,
    padding: 12,
    backgroundColor: STYLES.NEUTRAL_BLUE_900,
  },
  fill: { flex: 1 },
  controls: { gap: 8 },
  group: { flex: 1, gap: 8, borderRadius: 24 },
  written: { backgroundColor: STYLES.GREEN_050 },
  tall: { borderRadius: 16 },
  inside: { marginVertical: 8, marginRight: 8 },
  field: { flex: 1, borderRadius: 24, backgroundColor: STYLES.SAPPHIRE_200 },
  closed: { backgroundColor: STYLES.NEUTRAL_BLUE_050 },
  bare: { backgroundColor: 'transparent' },
});
