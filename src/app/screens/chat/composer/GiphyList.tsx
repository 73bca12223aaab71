import { useIsFocused } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import { getGifList, type ApplicationState, type Gif, type GifImages } from '@dmrdev/valtry';
import { PressableTint } from '@/app/components/buttons/pressables';
import { Centered } from '@/app/components/containers';
import { useUndisturbed } from '@/app/components/modals/windows';
import { Span } from '@/app/components/text';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';
import { FlashList } from '@/platform/list';

interface GiphyListProps {
  gifSelected: string;
  onGifSelect: (id: string) => void;
}

const HEIGHT = 100;

/** The strip gives the height, whatever the service sends. */
function getRendition({ images }: Gif) {
  const { url, width, height } = (images as GifImages | undefined)?.fixed_height_small ?? {};
  return url && width && height
    ? { uri: url, size: { width: (HEIGHT * Number(width)) / Number(height), height: HEIGHT } }
    : undefined;
}

/** The GIFs that were found, side by side. */
export function GiphyList({ gifSelected, onGifSelect }: GiphyListProps) {
  const dispatch = useDispatch();
  const { getDico } = useDictionary();
  useUndisturbed(useIsFocused());
  const { data, isFetching, hasMore, error, limit, offset, search } = useSelector(
    ({ gifs }: ApplicationState) => gifs,
  );

  function loadMore() {
    if (!isFetching && (hasMore || error)) dispatch(getGifList(limit, offset, search));
  }

  function renderGif({ item, index }: { item: Gif; index: number }) {
    const rendition = getRendition(item);
    const isSelected = String(item.id) === gifSelected;
    if (!rendition) return null;
    return (
      <PressableTint
        accessibilityLabel={`${getDico('message_gif')} ${index + 1}`}
        aria-pressed={isSelected}
        onPress={() => onGifSelect(String(item.id))}
        style={[styles.cell, isSelected && styles.selected]}
        testID="gif"
        tintColor="rgba(0, 0, 0, 0.1)"
      >
        <Image
          accessibilityLabel=""
          recyclingKey={rendition.uri}
          source={{ uri: rendition.uri }}
          style={[styles.gif, rendition.size]}
        />
      </PressableTint>
    );
  }

  const spinner = <LoadingMaterialIndicator color={STYLES.SUCCESS_500} size={24} />;
  return (
    <View>
      <View style={styles.strip}>
        {data.length ? (
          <FlashList
            data={data}
            horizontal
            keyboardShouldPersistTaps="handled"
            keyExtractor={({ id }) => String(id)}
            ListFooterComponent={
              isFetching ? <Centered style={styles.more}>{spinner}</Centered> : null
            }
            onEndReached={loadMore}
            renderItem={renderGif}
            showsHorizontalScrollIndicator={false}
          />
        ) : (
          <Centered style={styles.strip}>
            {isFetching ? (
              spinner
            ) : (
              <Span textAlign="center">{getDico(error ? 'error_try_again' : 'no_item')}</Span>
            )}
          </Centered>
        )}
      </View>
      <Span color={STYLES.NEUTRAL_BLUE_700} size={10} textAlign="center">
        {'POWERED BY '}
        <Span fontFamily={STYLES.FONT_WORKSANS_B} size={14}>
          GIPHY
        </Span>
      </Span>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { height: HEIGHT + 8 },
  cell: { padding: 4, borderRadius: 12, backgroundColor: STYLES.WHITE },
  selected: { backgroundColor: STYLES.GREEN_400 },
  gif: { borderRadius: 8 },
  more: { width: 50, height: HEIGHT + 8 },
});
