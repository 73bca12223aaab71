import { getMoreLeft, getMoreTop, getZoomLevel, testCropMissed, type Face } from './face';
import { getFade } from './get-fade';
import { placePhoto } from './place-photo';

const face = { ow: 960, oh: 1280, x: 300, y: 250, w: 300, h: 300 };

type Case = [
  name: string,
  crops: Partial<Face>,
  frame: { width: number; height?: number },
  frameHeight: number,
  image: [width: number, height: number, top: number, left: number],
];

// prettier-ignore
test.each<Case>([
  ['a face in the middle', face, { width: 358 }, 477, [458, 611, -63, -35]],
  ['it in a frame of fixed height', face, { width: 322, height: 449 }, 449, [412, 549, 0, -32]],
  ['a face that was missed', { ow: 960, oh: 1280, x: 200, y: 300 }, { width: 358 }, 477, [430, 573, -78, -18]],
  ['a large face', { ...face, x: 120, w: 700, h: 700 }, { width: 322, height: 449 }, 449, [337, 449, 0, -4.5]],
  ['a tall photo', { ...face, oh: 2000, x: 100, y: 900, w: 800, h: 800 }, { width: 358 }, 448, [358, 746, -298, 0]],
  ['a wide photo', { ...face, oh: 500, x: 100, y: 50, w: 700, h: 400 }, { width: 358 }, 239, [459, 239, 0, -48]],
  ['a small photo', { ow: 200, oh: 300, x: 60, y: 40, w: 80, h: 80 }, { width: 358 }, 477, [358, 537, -22, 0]],
])('places %s', (_name, crops, frame, frameHeight, [width, height, top, left]) => {
  const photo = { crops, width: crops.ow!, height: crops.oh!, isFaceKnown: true };
  expect(placePhoto(photo, frame)).toEqual({
    frame: { width: frame.width, height: frameHeight },
    image: { width, height, top, left },
  });
});

// prettier-ignore
test.each([
  ['upright', { ow: 960, oh: 1280 }, [[300, 250, 300], [330, 120, 260], [60, 500, 420], [500, 700, 200]]],
  ['square', { ow: 1000, oh: 1000 }, [[350, 200, 300], [350, 520, 300], [100, 60, 700]]],
  ['long', { ow: 720, oh: 1560 }, [[240, 400, 240], [200, 1000, 300], [80, 300, 560]]],
  ['wide', { ow: 1600, oh: 1000 }, [[650, 250, 250], [1100, 480, 360], [300, 150, 700]]],
])('%s photos fill the main frame wherever the face is', (_name, size, faces) => {
  const frame = { width: 358, height: 634 };
  for (const [x, y, side] of faces) {
    const crops = { ...size, x, y, w: side, h: side };
    const photo = { crops, width: size.ow, height: size.oh, isFaceKnown: true };
    const { image } = placePhoto(photo, frame);
    expect(image.top).toBeLessThanOrEqual(0);
    expect(image.top + image.height).toBeGreaterThanOrEqual(frame.height);
    expect(image.left + image.width).toBeGreaterThanOrEqual(frame.width);
  }
});

test('centres a face whose scale is unknown', () => {
  const crops = { x: 0, y: 0, w: 900, h: 900 };
  const photo = { crops, width: 960, height: 1280, isFaceKnown: false };
  const { image } = placePhoto(photo, { width: 322, height: 600 });
  expect(image).toEqual({ width: 450, height: 600, top: 0, left: -64 });
});

test('the numbers of a face may be written as texts', () => {
  const texts = Object.fromEntries(Object.entries(face).map(([name, value]) => [name, `${value}`]));
  const place = (crops: object) =>
    placePhoto({ crops, width: 960, height: 1280, isFaceKnown: true }, { width: 358 });
  expect(place(texts)).toEqual(place(face));
});

test.each([
  [960, 200, 3],
  [960, 780, 6],
  [960, 900, 2],
  [960, 960, 2],
  [960, undefined, 2],
])('in a photo %d wide a missed face at %p takes 1/%d', (ow, x, part) =>
  expect(testCropMissed(ow, x)).toBe(part),
);

test('no zoom lies between the whole photo and one and a half faces', () => {
  const zooms = [100, 200, 300, 400, 500, 600, 700].map((w) =>
    getZoomLevel(960, 358, { ...face, x: 100, w }),
  );
  expect(zooms).toEqual([5, 4.5, 3, 2, 1.5, 1.5, 1]);
  expect(getZoomLevel(179, 358, { ...face, ow: 179 })).toBe(0.5);
});

test('a face near the edge gets the room that the photo has', () => {
  expect([250, 40].map((y) => getMoreTop(477, 143, y, 0.5))).toEqual([56, 0]);
  expect([300, 150, 100, 50].map((x) => getMoreLeft(358, 143, x, 0.5))).toEqual([108, 72, 43, 0]);
});

test.each([
  ['a photo that ends high', 600, 520, -20, { height: 250, locations: [0.16, 0.56] }],
  ['one that ends just above the frame', 449, 429, 0, { height: 60, locations: [0, 2 / 3] }],
  [
    'a low one, whose face stays in sight',
    634,
    224,
    155,
    { height: 637.5, locations: [272.5 / 637.5, 372.5 / 637.5] },
  ],
  ['one that fills it', 449, 549, -54, undefined],
])('shades the end of %s', (_name, frameHeight, height, top, fade) =>
  expect(
    getFade({
      frame: { width: 322, height: frameHeight },
      image: { width: 322, height, top, left: 0 },
    }),
  ).toEqual(fade),
);
