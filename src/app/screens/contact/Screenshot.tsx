import { Image } from 'expo-image';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { displayError } from '@dmrdev/valtry';
import { PrimaryText } from '@/app/components/text';
import { showLibraryDevice } from '@/app/helpers/pictures';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconPlus } from '@/app/icons/navigation';
import { IconDeleteServiceClient } from '@/app/icons/settings';
import { SPACING, STYLES } from '@/app/theme';
import type { Picture } from '@/platform/pictures';
import { Touchable } from '@/platform/touchable';

interface ScreenshotProps {
  uri?: string;
  onPick: (picture: Picture) => void;
  onDrop: () => void;
}

/** The picture that goes with a ticket, or the button that picks one. */
export function Screenshot({ uri, onPick, onDrop }: ScreenshotProps) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const isPicking = useRef(false);

  async function pick() {
    if (isPicking.current) return;
    isPicking.current = true;
    const picked = await showLibraryDevice();
    isPicking.current = false;
    if (!picked) dispatch(displayError('error_invalid_photo'));
    else if (picked.assets[0]) onPick(picked.assets[0]);
  }

  if (!uri)
    return (
      <Touchable onPress={pick} style={styles.row} testID="btn-add-screenshot">
        <IconPlus />
        <PrimaryText
          color={STYLES.GREEN_400}
          fontFamily={STYLES.FONT_WORKSANS_SB}
          style={styles.text}
        >
          {getDico('get_screenshot')}
        </PrimaryText>
      </Touchable>
    );
  return (
    <View style={styles.row}>
      <Image accessibilityLabel="" source={{ uri }} style={styles.thumbnail} />
      <PrimaryText style={styles.text}>{getDico('chosen_photo')}</PrimaryText>
      <Touchable accessibilityLabel={getDico('delete')} hitSlop={15} onPress={onDrop}>
        <IconDeleteServiceClient />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_12,
    minHeight: 46,
    paddingHorizontal: 15,
  },
  text: { flex: 1 },
  thumbnail: { width: 46, height: 46, borderRadius: SPACING.SPACE_8 },
});
