import { useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { displayError, getVoiceMessage, type ParentMessage } from '@dmrdev/valtry';
import { Centered, Row } from '@/app/components/containers';
import { Glyph } from '@/app/components/Glyph';
import { Span } from '@/app/components/text';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { formatTimeCall } from '@/app/helpers/dates';
import { widthPercentageToDP } from '@/app/helpers/screen';
import { LIGHT_COLORS, STYLES } from '@/app/theme';

import { useChat } from '../chat-context';
import { RoundButton } from '../RoundButton';
import { AudioPlayerManager } from './audio-player-manager';
import { SeekTrack } from './SeekTrack';

interface VoiceMessagePlayerProps {
  threadId?: number;
  voiceUuid?: string;
  voice: Pick<ParentMessage, 'voice_length' | 'meters' | 'duration'>;
  /** The id of the answer that quotes this voice. */
  quotedIn?: number;
  /** It stands under what it answers. */
  isAnswer?: boolean;
  isSending?: boolean;
}

export function VoiceMessagePlayer(props: VoiceMessagePlayerProps) {
  const { threadId = 0, voiceUuid = '', voice, quotedIn, isAnswer, isSending } = props;
  const dispatch = useDispatch();
  const { isRecordingVoice } = useChat();
  const key = `${quotedIn ?? ''}-${voiceUuid}`;
  const playback = useSyncExternalStore(AudioPlayerManager.subscribe, () =>
    AudioPlayerManager.get(key),
  );

  const isLoading = playback?.state === 'Loading';
  const isPlaying = playback?.state === 'Playing';

  async function findAddress() {
    const reply = await getVoiceMessage(threadId, voiceUuid);
    if (typeof reply === 'string') return reply;
    const message = reply?.errors?.[0]?.message;
    if (message) dispatch(displayError(message));
    return undefined;
  }

  function toggle() {
    if (isRecordingVoice || isLoading || !voiceUuid) return;
    if (isPlaying) AudioPlayerManager.pause();
    else if (playback) AudioPlayerManager.resume();
    else
      void AudioPlayerManager.play(key, findAddress, () =>
        dispatch(displayError('error_try_again')),
      );
  }

  const isLoaded = isPlaying || playback?.state === 'Paused';
  // A browser's recording doesn't know its own length.
  const duration = playback?.duration || Math.max(0, voice.duration ?? 0) * 1000;
  const position = playback?.position ?? 0;
  const time = isLoaded ? formatTimeCall(position) : String(voice.voice_length || '00:00');

  const spinner = <LoadingMaterialIndicator color={STYLES.GREEN_400} size={24} />;

  return (
    <Row
      style={[
        styles.player,
        !voice.meters?.length && styles.plain,
        isAnswer && styles.answer,
        quotedIn !== undefined && styles.quoted,
      ]}
      testID="voice-message"
    >
      {isSending ? (
        <Centered style={styles.waiting}>{spinner}</Centered>
      ) : (
        // It stays while the voice loads: keys and screen readers would lose their place.
        <RoundButton
          aria-busy={isLoading}
          color={isLoading ? undefined : LIGHT_COLORS.GREEN_500}
          hitSlop={10}
          label={isPlaying ? 'voice_pause' : 'voice_play'}
          onPress={toggle}
          testID={isPlaying ? 'pause-btn' : 'play-btn'}
        >
          {isLoading ? (
            spinner
          ) : (
            <Glyph color={LIGHT_COLORS.WHITE} name={isPlaying ? 'pause' : 'play'} size={14} />
          )}
        </RoundButton>
      )}
      <SeekTrack
        canSeek={isLoaded && duration > 0 && !isRecordingVoice}
        onSeek={(share) => void AudioPlayerManager.seek(share * duration)}
        onSlideStart={AudioPlayerManager.pause}
        progress={duration ? Math.min(1, position / duration) : 0}
        wave={voice.meters}
      />
      <Span fontFamily={STYLES.FONT_WORKSANS_SB} size={12} style={styles.time} testID="voice-time">
        {time.replace(':', '.')}
      </Span>
    </Row>
  );
}

const styles = StyleSheet.create({
  player: { gap: 16, padding: 8, paddingRight: 12 },
  plain: { minWidth: widthPercentageToDP(200 / 3) },
  answer: {
    marginTop: 12,
    marginBottom: 12,
    marginHorizontal: 4,
    borderRadius: 8,
    backgroundColor: STYLES.WHITE,
    boxShadow: `0 1px 4px ${STYLES.SHADOW_COLOR_2}`,
  },
  quoted: { gap: 8, borderRadius: 8, backgroundColor: STYLES.WHITE },
  waiting: { width: 40, height: 40 },
  time: {
    width: 54,
    paddingVertical: 4,
    borderRadius: 12,
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: STYLES.NEUTRAL_BLUE_050,
  },
});
