/*
 * Lays out three round buttons that lead to the settings, the profile editor and the desires
 * editor. They navigate through the shared navigation service, so the row needs no props from its
 * parent. The middle button has a larger circle and hangs lower than its neighbours.
 */
import { StyleSheet, View } from 'react-native';

import { CircleButton } from '@/app/components/buttons/CircleButton';
import { isNarrowScreen } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconEditProfile, IconPencilProfile, IconSettingProfile } from '@/app/icons/photos';
import { NavigationService } from '@/app/navigation/navigation-service';
import { SPACING } from '@/app/theme';

export function ProfileButtons() {
  const { getDico } = useDictionary();
  // On wider screens this is false, which React Native skips as a style.
  const caption = isNarrowScreen && styles.smallCaption;
  return (
    <View style={styles.row}>
      <CircleButton
        description={getDico('settings')}
        onPress={() => NavigationService.navigate('Settings')}
        styleTextDescription={caption}
        testID="btn-settings"
      >
        <IconSettingProfile height={20} width={20} />
      </CircleButton>
      <CircleButton
        description={getDico('edit_my_profil')}
        onPress={() => NavigationService.navigate('EditMyProfile')}
        styleWrap={styles.middle}
        styleWrapChildren={styles.largeCircle}
        styleTextDescription={caption}
        testID="btn-edit-profile"
      >
        <IconPencilProfile height={20} width={20} />
      </CircleButton>
      <CircleButton
        description={getDico('my_desires')}
        onPress={() => NavigationService.navigate('EditMyDesires')}
        styleTextDescription={caption}
        testID="btn-my-desires"
      >
        <IconEditProfile height={20} width={20} />
      </CircleButton>
    </View>
  );
}

/**
 * The row is pulled up by the same step that pushes the middle button down. The outer two
 * therefore rise, while the middle one stays at the level the row would have had.
 */
const styles = StyleSheet.create({
  // Thirds of nearly the whole width: a caption of one long word has to fit.
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    marginTop: -SPACING.SPACE_16,
    paddingHorizontal: SPACING.SPACE_8,
  },
  middle: { flex: 0.9, marginTop: SPACING.SPACE_16 },
  smallCaption: { fontSize: 10.5, lineHeight: 14 },
  largeCircle: { width: 72, height: 72 },
});
