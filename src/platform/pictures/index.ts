import { manipulateAsync, SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';
import { Image } from 'react-native';

import { showScreen } from '../dialogs/screens';
import { files } from '../files';

export interface Picture {
  uri: string;
  fileName?: string;
  /** In bytes. */
  fileSize?: number;
  /** Such as "image/jpeg". */
  type?: string;
  width: number;
  height: number;
}

export interface Size {
  width: number;
  height: number;
}

const toPictures = ({ assets }: ImagePicker.ImagePickerResult): Picture[] =>
  (assets ?? []).map(({ uri, fileName, fileSize, mimeType, width, height }) => ({
    uri,
    fileName: fileName ?? undefined,
    fileSize,
    type: mimeType,
    width,
    height,
  }));

/** From the member's photo library; empty when the member gave up. */
export const pickPictures = async ({ limit = 1 } = {}) =>
  toPictures(
    await showScreen(() =>
      ImagePicker.launchImageLibraryAsync({
        mediaTypes: ['images'],
        // An iPhone keeps its photos as HEIC, which few others can open: it hands out a JPEG.
        preferredAssetRepresentationMode:
          ImagePicker.UIImagePickerPreferredAssetRepresentationMode.Compatible,
        allowsMultipleSelection: limit !== 1,
        selectionLimit: limit,
      }),
    ),
  ).slice(0, limit || undefined);

/** With the system's camera; null when the member gave up. */
export async function takePicture({ isSelfie = false } = {}): Promise<Picture | null> {
  const cameraType = isSelfie ? ImagePicker.CameraType.front : ImagePicker.CameraType.back;
  const [picture] = toPictures(
    await showScreen(() => ImagePicker.launchCameraAsync({ cameraType })),
  );
  return picture ?? null;
}

/** A JPEG copy; with one side given the other follows. `quality` goes from 0 to 1. */
export async function resizePicture(
  uri: string,
  { quality = 0.9, ...size }: Partial<Size> & { quality?: number },
) {
  const copy = await manipulateAsync(uri, [{ resize: size }], {
    compress: quality,
    format: SaveFormat.JPEG,
  });
  return { uri: copy.uri, width: copy.width, height: copy.height };
}

/** A part of a picture, shrunk to this size: the base64 text of a PNG file. */
export async function readShrunkPart(
  uri: string,
  part: Size & { x: number; y: number },
  size: Size,
) {
  const crop = { originX: part.x, originY: part.y, width: part.width, height: part.height };
  const copy = await manipulateAsync(uri, [{ crop }, { resize: size }], {
    base64: true,
    format: SaveFormat.PNG,
  });
  return copy.base64 ?? '';
}

interface Limits {
  maxWidth: number;
  maxHeight: number;
  quality: number;
}

/**
 * The copy that may leave the device, no larger than the limits. It holds the pixels alone: a
 * camera's file also tells where the photo was taken, and with which phone.
 */
export async function copyToSend(
  { uri, fileName, type, ...size }: Picture,
  limits?: Limits,
): Promise<Picture> {
  const scale = limits ? Math.min(limits.maxWidth / size.width, limits.maxHeight / size.height) : 1;
  const fits = scale >= 1;
  // A PNG may be transparent, and a screenshot stays sharp.
  const format = fits && type === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG;
  const copy = await manipulateAsync(
    uri,
    fits ? [] : [{ resize: { width: Math.floor(size.width * scale) } }],
    { format, compress: fits ? 0.95 : limits?.quality },
  );
  files.deleteCopy(uri);
  return {
    uri: copy.uri,
    width: copy.width,
    height: copy.height,
    type: `image/${format}`,
    fileName: fileName?.replace(/\.\w+$/, format === SaveFormat.PNG ? '.png' : '.jpg'),
    fileSize: await files.getSize(copy.uri),
  };
}

/** In pixels, as the file or the server has it. */
export const getPictureSize = (uri: string): Promise<Size> =>
  new Promise((resolve, reject) =>
    Image.getSize(uri, (width, height) => resolve({ width, height }), reject),
  );
