import { report } from '@dmrdev/valtry';
import { findFaces, type FaceBox } from '@/platform/faces';
import { files } from '@/platform/files';
import { readShrunkPart, resizePicture, type Size } from '@/platform/pictures';

import { decodePNG, type Colour } from './face-pixelation-decode-png';

export interface PixelatedFace extends FaceBox {
  /** Rows of cells, from the top. */
  pixelColors: Colour[][];
  pixelWidth: number;
  pixelHeight: number;
}

export interface PixelatedFaces {
  faces: PixelatedFace[];
  /** Of the copy that the boxes refer to. */
  imageWidth: number;
  imageHeight: number;
}

const WORKING_WIDTH = 1080;
const SMALLEST_FACE = 10;
const CELLS_ACROSS = 6;

/** A box over the left or top edge is moved in, one over the other two is cut. */
function bringInside(box: FaceBox, image: Size): FaceBox {
  const [x, y] = [box.x, box.y].map((edge) => Math.max(0, Math.round(edge)));
  return {
    x,
    y,
    width: Math.min(Math.round(box.width), image.width - x),
    height: Math.min(Math.round(box.height), image.height - y),
  };
}

async function pixelate(uri: string, box: FaceBox): Promise<PixelatedFace> {
  const rows = Math.max(1, Math.round((CELLS_ACROSS * box.height) / box.width));
  // A face whose colours can't be had is covered in grey.
  const png = await readShrunkPart(uri, box, { width: CELLS_ACROSS, height: rows }).catch(
    report('reading the colours of a face', ''),
  );
  const pixelColors = decodePNG(png, CELLS_ACROSS, rows);
  return { ...box, pixelColors, pixelWidth: CELLS_ACROSS, pixelHeight: rows };
}

/** Each face on a photo as a coarse grid of its colours. Fails when the photo can't be looked at. */
export async function detectAndPixelateFaces(uri: string): Promise<PixelatedFaces> {
  const source = uri.startsWith('http')
    ? await files.fetchPicture(uri).catch(report('fetching a photo', uri))
    : uri;
  const image = await resizePicture(source, { width: WORKING_WIDTH, quality: 0.85 });
  const boxes = (await findFaces(image.uri))
    .map((box) => bringInside(box, image))
    .filter(({ width, height }) => Math.min(width, height) >= SMALLEST_FACE);
  const faces = await Promise.all(boxes.map((box) => pixelate(image.uri, box)));
  return { faces, imageWidth: image.width, imageHeight: image.height };
}
