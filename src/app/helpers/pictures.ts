import { files } from '@/platform/files';
import { copyToSend, pickPictures } from '@/platform/pictures';

interface Asset {
  uri: string;
  fileName?: string;
  fileSize?: number;
  type?: string;
}

export const VALID_FILE_TYPES = ['image/jpg', 'image/jpeg', 'image/bmp', 'image/png'];

export const getFileName = ({ fileName, uri }: Asset) =>
  fileName || uri.slice(uri.lastIndexOf('/') + 1);

/** The pictures that the member picks from the library, ready to send; null when that fails. */
export async function showLibraryDevice(options?: Parameters<typeof pickPictures>[0]) {
  try {
    const assets = (await pickPictures(options)).map((asset) =>
      // Another type stays what it is, to be refused.
      VALID_FILE_TYPES.includes(asset.type ?? '') ? copyToSend(asset) : asset,
    );
    return { assets: await Promise.all(assets) };
  } catch {
    return null;
  }
}

export interface Attachment {
  name: string;
  uri: string;
  size?: number;
  type?: string;
}

/** The picture as a file to send, if its type is one that customer service can open. */
export function dataPhoto(asset: Asset): Attachment | undefined {
  const { uri, fileSize, type = '' } = asset;
  if (!VALID_FILE_TYPES.includes(type)) return undefined;
  return { name: getFileName(asset), uri, size: fileSize, type };
}

/** The hash tells a photo that is already in the list. */
export async function buildPicture(asset?: Partial<Asset> | null) {
  if (!asset?.uri) return null;
  const { uri, fileSize = '', type = '' } = asset;
  const name = getFileName({ ...asset, uri });
  return { name, uri, size: fileSize, type, hash: await files.getMd5(uri) };
}
