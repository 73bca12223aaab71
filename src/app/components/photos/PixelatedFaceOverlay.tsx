import { StyleSheet, View } from 'react-native';

import type { PixelatedFace, PixelatedFaces } from '@/app/helpers/face-pixelation-detect';

interface PixelatedFaceOverlayProps extends PixelatedFaces {
  /** Of the area that the photo covers. */
  containerWidth: number;
  containerHeight: number;
}

/** The mosaic is larger than the face and sits a little higher, for the ears and the forehead. */
const MARGIN = 0.125;
const LIFT = 0.08;

/** Lies over a photo that covers its container, centred, and hides the faces on it. */
export function PixelatedFaceOverlay({
  faces,
  imageWidth,
  imageHeight,
  containerWidth,
  containerHeight,
}: PixelatedFaceOverlayProps) {
  if (!imageWidth || !imageHeight || !containerWidth || !containerHeight) return null;
  const scale = Math.max(containerWidth / imageWidth, containerHeight / imageHeight);
  const place = ({ x, y, width, height }: PixelatedFace) => ({
    left: containerWidth / 2 + (x - MARGIN * width - imageWidth / 2) * scale,
    top: containerHeight / 2 + (y - (MARGIN + LIFT) * height - imageHeight / 2) * scale,
    width: (1 + 2 * MARGIN) * width * scale,
    height: (1 + 2 * MARGIN) * height * scale,
  });

  return (
    <View style={[styles.layer, { width: containerWidth, height: containerHeight }]}>
      {faces.map((face, i) => (
        <View key={i} style={[styles.mosaic, place(face)]} testID="face-mosaic">
          {face.pixelColors.map((row, y) => (
            <View key={y} style={styles.row}>
              {row.map(({ r, g, b }, x) => (
                <View key={x} style={[styles.cell, { backgroundColor: `rgb(${r},${g},${b})` }]} />
              ))}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, overflow: 'hidden', pointerEvents: 'none' },
  mosaic: { position: 'absolute' },
  row: { flex: 1, flexDirection: 'row' },
  // Cells overlap, or the face would shine through the seams.
  cell: { flex: 1, margin: -0.25 },
});
