const [WIDTH, HEIGHT, FRAMES, PIECES] = [400, 800, 300, 48];

const COLOURS = [
  [0.35, 0.65, 0.39],
  [0.92, 0.78, 0.48],
  [0.83, 0.27, 0.48],
  [0.6, 0.8, 0.85],
];

const still = (k: number | number[]) => ({ a: 0, k });

function moving(...stops: [frame: number, value: number[]][]) {
  const ease = { i: { x: 0.7, y: 0.8 }, o: { x: 0.2, y: 0.4 } };
  return { a: 1, k: stops.map(([t, s]) => ({ t, s, ...ease })) };
}

/** Spread evenly, without a pattern that the eye could find. */
const scatter = (index: number, step: number) => (index * step) % 1;

function piece(index: number) {
  const [across, height, spin] = [0.618, 0.755, 0.57].map((step) => scatter(index, step));
  const x = across * WIDTH;
  return {
    ty: 4,
    ind: index + 1,
    ip: 0,
    op: FRAMES,
    st: 0,
    ks: {
      p: moving(
        [0, [WIDTH / 2, HEIGHT * 0.3, 0]],
        [30, [x, height * HEIGHT * 0.45, 0]],
        [FRAMES, [x + (spin - 0.5) * 120, HEIGHT * (0.7 + height * 0.5), 0]],
      ),
      r: moving([0, [0]], [FRAMES, [(spin - 0.5) * 2400]]),
      o: moving([0, [100]], [FRAMES / 2, [10]], [FRAMES, [0]]),
      a: still([0, 0, 0]),
      s: still([100, 100, 100]),
    },
    shapes: [
      { ty: 'rc', p: still([0, 0]), s: still([8, 8 + (index % 3) * 4]), r: still(2) },
      { ty: 'fl', c: still([...COLOURS[index % COLOURS.length], 1]), o: still(100) },
    ],
  };
}

/** A Lottie document of five seconds: paper bursts out, sinks and fades. */
export const makeConfetti = () => ({
  v: '5.7.4',
  fr: 60,
  ip: 0,
  op: FRAMES,
  w: WIDTH,
  h: HEIGHT,
  assets: [],
  layers: Array.from({ length: PIECES }, (_, index) => piece(index)),
});
