import { isWellPlaced, readEyes } from './rules';

const faceAt = (x: number, y: number, side = 240) => ({
  bounds: { x: x - side / 2, y: y - side / 2, width: side, height: side },
  frame: { width: 640, height: 480 },
});

test.each([
  ['in the middle', [faceAt(320, 240)], true],
  ['a little aside', [faceAt(400, 300)], true],
  ['in the frame, but cut off by the oval', [faceAt(140, 240)], false],
  ['too far to the other side', [faceAt(500, 240)], false],
  ['too low', [faceAt(320, 420)], false],
  ['too near', [faceAt(320, 240, 700)], false],
  ['with a second one', [faceAt(320, 240), faceAt(60, 60, 50)], false],
  ['missing', [], false],
])('a face %s', (_, faces, expected) =>
  expect(isWellPlaced(faces, { width: 280, height: 320 })).toBe(expected),
);

test.each([
  [0.9, 0.31, 'open'],
  [0.9, 0.3, 'blink'],
  [0, 0.9, 'blink'],
  [undefined, 0.9, 'open'],
  [0, 0, 'unknown'],
  [undefined, undefined, 'unknown'],
])('eyes open by %p and %p are "%s"', (leftEyeOpenProbability, rightEyeOpenProbability, expected) =>
  expect(readEyes({ ...faceAt(0, 0), leftEyeOpenProbability, rightEyeOpenProbability })).toBe(
    expected,
  ),
);
