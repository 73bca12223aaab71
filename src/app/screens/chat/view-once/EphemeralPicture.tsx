/*
 * Shows one view-once photo on a full screen, under a head with its sender and a close button. The
 * outer component checks the route and goes back when it names no photo; `Viewer` takes the
 * picture from useViewer. The countdown waits until the picture is drawn, and its end calls the
 * same `close` as the button.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Back } from '@/app/components/Back';
import { Centered, Row } from '@/app/components/containers';
import { LightStatusBar } from '@/app/components/CustomStatusBar';
import { ErrorableImage } from '@/app/components/ErrorableImage';
import { Avatar } from '@/app/components/portraits/Avatar';
import { Span } from '@/app/components/text';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { useAppState } from '@/app/hooks/app-state';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { usePreventScreenShot } from '@/app/hooks/use-prevent-screen-shot';
import type { ScreenProps } from '@/app/navigation/routes';
import { LIGHT_COLORS } from '@/app/theme';
import { useScreenSize } from '@/platform/screen';

import { onPressBack } from '../use-chat-actions';
import { Countdown } from './Countdown';
import { useViewer, type ViewOncePhoto } from './use-viewer';

const { BLACK, WHITE } = LIGHT_COLORS;
/**
 * Taken off the height that the picture may have: a window of 800 with bars of 80 leaves 800 - 80
 * - 95 = 625.
 */
const HEAD_HEIGHT = 95;

/** Shows a view-once photo for the seconds that its sender chose. */
export function EphemeralPicture({ navigation, route }: ScreenProps<'EphemeralPicture'>) {
  const { top, bottom } = useSafeAreaInsets();
  // Params without a `picId` count as no photo: `Viewer` isn't mounted then, and the effect below
  // goes back.
  const photo = route.params?.picId ? route.params : undefined;
  usePreventScreenShot(navigation);
  useEffect(() => {
    if (!photo) onPressBack();
  }, [photo]);

  // The key gives another photo a new `Viewer`, so that its countdown starts from zero and waits
  // for its own picture.
  return (
    <View
      style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}
      testID="screen-EphemeralPicture"
    >
      <LightStatusBar />
      {photo && <Viewer key={photo.picId} bars={top + bottom} photo={photo} />}
    </View>
  );
}

function Viewer({ photo, bars }: { photo: ViewOncePhoto; bars: number }) {
  const { getDico } = useDictionary();
  const { width, height } = useScreenSize();
  const { content, close, fail } = useViewer(photo, onPressBack);
  // Set by `onLoad` and never reset: loading takes nothing from the viewing time, and the spinner
  // goes when the bar starts.
  const [isDrawn, setIsDrawn] = useState(false);
  const isInFront = useAppState() === 'active';
  const { thumbnail, entity, name } = photo.profile;

  // `isInFront` both stops the countdown and hides the picture, and the two must stay tied, or the
  // photo could be seen while no time runs. Hiding is done by opacity, which keeps the image
  // mounted, so `isDrawn` still holds when the app comes back.
  return (
    <>
      <Countdown isRunning={isDrawn && isInFront} onEnd={close} seconds={photo.delay} />
      <Row style={styles.head}>
        {Boolean(thumbnail) && (
          <Avatar borderRadius={12} entity={entity} size={24} thumbnail={thumbnail} />
        )}
        <Span accessibilityRole="header" color={WHITE} numberOfLines={1} style={styles.name}>
          {name}
        </Span>
        <Span color={WHITE} size={12} style={styles.time}>
          {photo.sendAt}
        </Span>
        <Back color={WHITE} iconName="close" onPress={close} size={22} />
      </Row>
      {/* The time stands still while the app isn't in front, and so nothing is to be seen then. */}
      <Centered style={[styles.body, !isInFront && styles.hidden]}>
        {content && (
          <ErrorableImage
            isPrivate
            label={getDico('message_image')}
            maxHeight={height - bars - HEAD_HEIGHT}
            onError={() => fail()}
            onLoad={() => setIsDrawn(true)}
            source={{ uri: content }}
            width={width}
          />
        )}
        {!isDrawn && (
          <Centered style={StyleSheet.absoluteFill}>
            <LoadingMaterialIndicator size={45} />
          </Centered>
        )}
      </Centered>
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: BLACK },
  head: { gap: 8, paddingHorizontal: 16 },
  name: { flexShrink: 1 },
  time: { flexGrow: 1, flexShrink: 0, opacity: 0.5 },
  body: { flex: 1 },
  hidden: { opacity: 0 },
});
