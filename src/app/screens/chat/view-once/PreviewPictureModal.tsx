/*
 * Shows the chosen photo before it goes out and lets the member set the viewing time. The choice
 * lives here only, and reaches `onSendPhoto` together with the picture when the send button is
 * pressed. The close button just dismisses the dialog, and nothing is sent.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Back } from '@/app/components/Back';
import { Row } from '@/app/components/containers';
import { ChoiceGroup } from '@/app/components/fields/choices/ChoiceGroup';
import { FullScreenModal } from '@/app/components/modals/shells/FullScreenModal';
import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_COLORS } from '@/app/theme';
import type { Picture } from '@/platform/pictures';

import { SendButton } from '../composer/ComposerButtons';
import { getAnswers, type DialogProps } from '../dialogs/use-chat-modals';
import { RoundButton } from '../RoundButton';

interface PreviewPictureModalProps extends DialogProps {
  image: Picture;
  /**
   * `seconds` is the chosen entry of VIEWING_TIMES, in whole seconds and not milliseconds.
   * sendPhoto in useChatMessages takes the same pair and stores the number as `ephemeral_delay`.
   */
  onSendPhoto: (picture: Picture, seconds: number) => void;
}

/**
 * Each number is at once the value that is sent, the key of its button and the text on it: 5 is
 * drawn as "5s".
 */
const VIEWING_TIMES = [2, 5, 10];
const { BLACK, WHITE, GREEN_500, NEUTRAL_BLUE_900 } = LIGHT_COLORS;

/** A last look at a photo, and the choice of how long the partner may see it. */
export function PreviewPictureModal({ image, onSendPhoto, ...dialog }: PreviewPictureModalProps) {
  const { getDico } = useDictionary();
  // The preset has to be one of VIEWING_TIMES, or no button would be marked as checked at first.
  const [chosen, setChosen] = useState(5);

  // The dialog's own props are spread first, so the style and test id given here win. The checked
  // state and the green colour both come from comparing with `chosen`, which keeps exactly one
  // button marked.
  return (
    <FullScreenModal {...dialog} style={styles.page} testID="photo-preview">
      <Back
        color={WHITE}
        iconName="close"
        onPress={dialog.onDismiss}
        size={20}
        style={styles.close}
      />
      <Image
        accessibilityLabel={getDico('preview_photo')}
        contentFit="contain"
        source={{ uri: image.uri }}
        style={styles.photo}
      />
      <Row justifyContent="space-between" style={styles.foot}>
        <ChoiceGroup question={getDico('photo_viewing_time')} style={styles.times}>
          {VIEWING_TIMES.map((seconds) => (
            <RoundButton
              key={seconds}
              accessibilityRole="radio"
              aria-checked={seconds === chosen}
              color={seconds === chosen ? GREEN_500 : NEUTRAL_BLUE_900}
              label={`${seconds} ${getDico('seconds_promo')}`}
              onPress={() => setChosen(seconds)}
            >
              <Span color={WHITE}>{seconds}s</Span>
            </RoundButton>
          ))}
        </ChoiceGroup>
        <SendButton
          isEnabled
          onPress={getAnswers(dialog).closeAnd(() => onSendPhoto(image, chosen))}
        />
      </Row>
    </FullScreenModal>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: BLACK },
  close: { alignSelf: 'flex-end', margin: 20 },
  photo: { flex: 1 },
  foot: { padding: 20 },
  times: { flexDirection: 'row', gap: 12 },
});
