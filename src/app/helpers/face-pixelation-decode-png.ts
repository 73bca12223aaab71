import { unzlibSync } from 'fflate';

export interface Colour {
  r: number;
  g: number;
  b: number;
}

const GREY: Colour = { r: 128, g: 128, b: 128 };
const SIGNATURE_LENGTH = 8;
/** By colour type: grey, colour, colour with alpha. */
const BYTES_PER_PIXEL: Record<number, number> = { 0: 1, 2: 3, 6: 4 };

/** The neighbour that is nearest to what the three of them let expect. */
export function paethPredictor(left: number, up: number, upLeft: number) {
  const distance = (value: number) => Math.abs(left + up - upLeft - value);
  return [left, up, upLeft].reduce((best, next) => (distance(next) < distance(best) ? next : best));
}

/** What each filter has taken from a byte; any other filter has taken nothing. */
const PREDICTORS: Partial<Record<number, typeof paethPredictor>> = {
  1: (left) => left,
  2: (_, up) => up,
  3: (left, up) => (left + up) >> 1,
  4: paethPredictor,
};

function readChunks(bytes: Uint8Array) {
  const view = new DataView(bytes.buffer);
  let header = { width: 0, height: 0, depth: 8, colourType: 2 };
  const compressed: number[] = [];
  for (let at = SIGNATURE_LENGTH; at < bytes.length; at += 12 + view.getUint32(at)) {
    const type = String.fromCharCode(...bytes.subarray(at + 4, at + 8));
    const data = bytes.subarray(at + 8, at + 8 + view.getUint32(at));
    if (type === 'IEND') break;
    if (type === 'IDAT') compressed.push(...data);
    if (type === 'IHDR') {
      const [width, height] = [view.getUint32(at + 8), view.getUint32(at + 12)];
      header = { width, height, depth: data[8], colourType: data[9] };
    }
  }
  return { ...header, compressed: Uint8Array.from(compressed) };
}

function decode(base64: string) {
  const bytes = Uint8Array.from(atob(base64), (sign) => sign.charCodeAt(0));
  const { width, height, depth, colourType, compressed } = readChunks(bytes);
  const step = BYTES_PER_PIXEL[colourType];
  if (!step || depth !== 8 || !compressed.length) throw new Error('No picture that can be read');
  const lines = unzlibSync(compressed);

  let above = new Uint8Array(width * step);
  return Array.from({ length: height }, (_, y) => {
    const start = y * (width * step + 1);
    const predict = PREDICTORS[lines[start]];
    const row = new Uint8Array(width * step);
    for (let i = 0; i < row.length; i++)
      row[i] =
        (lines[start + 1 + i] ?? 0) +
        (predict?.(row[i - step] ?? 0, above[i], above[i - step] ?? 0) ?? 0);
    above = row;
    return Array.from({ length: width }, (_, x): Colour => {
      const [r, g = r, b = r] = row.subarray(x * step, (x + 1) * step);
      return { r, g, b };
    });
  });
}

/** The pixels of a tiny picture, row by row. One that can't be read gives grey of the expected size. */
export function decodePNG(base64: string, width: number, height: number): Colour[][] {
  try {
    return decode(base64);
  } catch {
    return Array.from({ length: height }, () => Array<Colour>(width).fill(GREY));
  }
}
