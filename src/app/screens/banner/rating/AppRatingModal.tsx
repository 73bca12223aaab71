import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { TextInput } from '@/app/components/fields/TextInput';
import { CardButton } from '@/app/components/modals/layouts/CardButton';
import { CenterModal } from '@/app/components/modals/shells/CenterModal';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

import { GOOD_RATING } from './send-rating';
import { Stars } from './Stars';

interface AppRatingModalProps {
  visible: boolean;
  onDismiss: () => void;
  onAccept: (rating: number, review: string) => void;
}

/** Asks for stars, and for a few words after many of them. */
export function AppRatingModal({ visible, onDismiss, onAccept }: AppRatingModalProps) {
  const { getDico } = useDictionary();
  const [rating, setRating] = useState(5);
  const [isWriting, setIsWriting] = useState(false);
  const [review, setReview] = useState('');
  const [isMissing, setIsMissing] = useState(false);

  function handleOk() {
    if (rating < GOOD_RATING) onAccept(rating, '');
    else if (!isWriting) setIsWriting(true);
    else if (review) onAccept(rating, review);
    else setIsMissing(true);
  }

  function write(text: string) {
    setReview(text);
    setIsMissing(false);
  }

  const title = getDico(isWriting ? 'rating_review_title' : 'do_you_like_the_app');
  return (
    <CenterModal
      isCustomKeyboard
      listInModal
      onDismiss={onDismiss}
      testID="app-rating"
      visible={visible}
    >
      <ScrollView
        contentContainerStyle={styles.body}
        keyboardShouldPersistTaps="handled"
        style={styles.card}
      >
        <PrimaryText accessibilityRole="header" style={styles.title}>
          {title}
        </PrimaryText>
        {isWriting ? (
          <TextInput
            accessibilityLabel={title}
            activeBorderlineColor={STYLES.GREEN_500}
            aria-invalid={isMissing}
            containerStyle={styles.frame}
            error={isMissing}
            errorStyle={styles.missing}
            multiline
            onChangeText={write}
            placeholder={getDico('rating_review_label').replaceAll('</br>', '\n')}
            placeholderTextColor={isMissing ? STYLES.CRIMSON_500 : STYLES.NEUTRAL_BLUE_600}
            style={styles.input}
            testID="rating-review"
            value={review}
          />
        ) : (
          <>
            <PrimaryText style={styles.hint}>{getDico('rate_the_app')}</PrimaryText>
            <Stars onRate={setRating} rating={rating} />
          </>
        )}
        <View style={styles.buttons}>
          <CardButton
            onPress={isWriting ? () => setIsWriting(false) : onDismiss}
            style={[styles.button, styles.neutral]}
            testID="rating-cancel"
            text={isWriting ? 'cancel' : 'no_thanks'}
            textStyle={styles.neutralText}
          />
          <CardButton onPress={handleOk} style={styles.button} testID="rating-ok" text="ok" />
        </View>
      </ScrollView>
    </CenterModal>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 0, borderRadius: SPACING.SPACE_12, backgroundColor: STYLES.WHITE },
  body: { gap: SPACING.SPACE_16, padding: SPACING.SPACE_24 },
  title: { fontSize: 22, textAlign: 'center', color: STYLES.NEUTRAL_BLUE_950 },
  hint: {
    fontSize: 14,
    textAlign: 'center',
    fontFamily: STYLES.FONT_AVERTA_DEMO,
    color: STYLES.NEUTRAL_BLUE_600,
  },
  frame: { borderRadius: 8 },
  input: { minHeight: 148, fontFamily: STYLES.FONT_WORKSANS_R, textAlignVertical: 'top' },
  missing: { borderColor: STYLES.CRIMSON_500 },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: SPACING.SPACE_8,
  },
  button: { width: '48%', paddingHorizontal: SPACING.SPACE_8 },
  neutral: { borderColor: STYLES.NEUTRAL_BLUE_200, backgroundColor: STYLES.WHITE },
  neutralText: { color: STYLES.NEUTRAL_BLUE_900 },
});
