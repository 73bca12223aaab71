import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { displayError } from '@dmrdev/valtry';
import { PrimaryText } from '@/app/components/text';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { dataPhoto, showLibraryDevice, type Attachment } from '@/app/helpers/pictures';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconPlus } from '@/app/icons/navigation';
import { IconDeleteServiceClient } from '@/app/icons/settings';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

/** A promise as long as the picture is on its way. */
export type Picked = Attachment | Promise<Attachment | undefined> | undefined;

interface ScreenshotProps {
  value: Picked;
  onChange: (picked: Picked) => void;
}

/** The picture that goes with a ticket, or the button that picks one. */
export function Screenshot({ value, onChange }: ScreenshotProps) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const isOnItsWay = value !== undefined && 'then' in value;

  async function pick() {
    const picked = await showLibraryDevice();
    const picture = picked?.assets[0];
    const file = picture && dataPhoto(picture);
    if (!picked) dispatch(displayError('error_invalid_photo'));
    else if (picture && !file) dispatch(displayError('invalid_file_type'));
    return file;
  }

  function start() {
    const picking = pick();
    onChange(picking);
    void picking.then(onChange);
  }

  if (!value || isOnItsWay)
    return (
      <Touchable
        aria-busy={isOnItsWay}
        disabled={isOnItsWay}
        onPress={start}
        style={styles.row}
        testID="btn-add-screenshot"
      >
        {isOnItsWay ? (
          <LoadingMaterialIndicator color={STYLES.GREEN_400} size={16} />
        ) : (
          <IconPlus />
        )}
        <PrimaryText
          color={STYLES.GREEN_400}
          fontFamily={STYLES.FONT_WORKSANS_SB}
          style={styles.text}
        >
          {getDico(isOnItsWay ? 'loading' : 'get_screenshot')}
        </PrimaryText>
      </Touchable>
    );
  return (
    <View style={styles.row}>
      <Image accessibilityLabel="" source={{ uri: value.uri }} style={styles.thumbnail} />
      <PrimaryText style={styles.text}>{getDico('chosen_photo')}</PrimaryText>
      <Touchable
        accessibilityLabel={getDico('delete')}
        hitSlop={15}
        onPress={() => onChange(undefined)}
      >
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
