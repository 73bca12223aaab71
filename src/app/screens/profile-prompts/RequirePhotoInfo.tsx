/*
 * Fills a page with a drawing, an explanation and a close button. It keeps no state: the text
 * depends on the entity in the store, the size of the drawing on the screen, and closing is left
 * to onDismiss.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { Back } from '@/app/components/Back';
import { PrimaryText } from '@/app/components/text';
import { getDicoByEntity } from '@/app/helpers/dictionary';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { makeIcon } from '@/app/icons/engine';
import { glyph } from '@/app/icons/all-outlines';
import { disc, rect } from '@/app/icons/shapes';
import type { ModalComponentProps } from '@/app/modals/host/types';
import { SPACING } from '@/app/theme';
import { useScreenSize } from '@/platform/screen';

/** A portrait that waits for its photo. */
const Picture = makeIcon(240, 200, [
  disc(120, 100, 100, 'GREEN_050'),
  rect([70, 32, 100, 128], 14, 'WHITE', { stroke: 'GREEN_200', strokeWidth: 2 }),
  glyph('userFill', 'GREEN_200', [90, 60, 60, 68]),
  disc(168, 152, 28, 'GREEN_500'),
  glyph('cameraFill', 'WHITE', [153, 137, 30, 28]),
]);

/** Says why a member without a photo can't write to this partner. */
export function RequirePhotoInfo({ onDismiss }: ModalComponentProps<'requirePhotoInfo'>) {
  const { getDico } = useDictionary();
  // The drawing follows the screen: a width of 390 leaves 366, and the factor 0.688 makes it about
  // 252 high.
  const width = useScreenSize().width - 24;
  // getDicoByEntity gets getDico handed in, because as a plain function it can't call the hook
  // itself.
  const entity = useSelector((state: ApplicationState) => state.monprofil.monprofil.entity);
  return (
    <View style={styles.page}>
      <Back iconName="close" onPress={() => onDismiss()} size={30} style={styles.close} />
      <Picture height={0.688 * width} width={width} />
      <PrimaryText lineHeight={24} textAlign="center">
        {getDicoByEntity('photo_filtre_description', entity, getDico)}
      </PrimaryText>
    </View>
  );
}

/**
 * The close button is positioned absolutely, so it takes no part in the centring or the gap;
 * drawing and text are centred as if it weren't there.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACE_32,
    padding: SPACING.SPACE_24,
  },
  close: { position: 'absolute', top: 20, left: 20 },
});
