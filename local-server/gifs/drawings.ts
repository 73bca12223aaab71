/**
 * Draws small looping pictures as SVG text. Every entry of the list joins search words and a
 * background to a function that turns a moment into shapes. Shapes are drawn around the origin,
 * and one helper scales, turns and places them in the box. Whatever swings or turns is back where
 * it began at moment 1, so the loop closes without a jump.
 */
export interface Gif {
  id: string;
  /** Words by which it is found. */
  words: string;
  background: string;
  /** The picture at a moment between 0 and 1, in a box of 200 by 150. */
  draw: (moment: number) => string;
}

/**
 * One full swing in a loop: 0 at moment 0, 1 at 0.25, -1 at 0.75.
 */
const wave = (moment: number) => Math.sin(moment * 2 * Math.PI);
/**
 * SVG applies these from right to left: scale, then turn, then shift. So x and y are where the
 * shape's origin lands, whatever its scale.
 */
const move = (x: number, y: number, scale: number, turn: number, shape: string) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${shape}</g>`;

const heart = (colour: string) =>
  `<path fill="${colour}" d="M0 30C-52-4-34-38-14-34Q-3-32 0-20 3-32 14-34C34-38 52-4 0 30Z"/>`;
const star = (colour: string) =>
  `<path fill="${colour}" d="M0-30 8-9 30-9 12 5 19 27 0 14-19 27-12 5-30-9-8-9Z"/>`;
const moon = '<path fill="#f3d27a" d="M10-38A40 40 0 1 0 34 24 34 34 0 1 1 10-38Z"/>';
const cup =
  '<path fill="#fff" d="M-34-8H30V14Q28 38 2 38H-6Q-32 38-34 14Z"/>' +
  '<path fill="none" stroke="#fff" stroke-width="7" d="M30 0Q50 0 46 14 42 26 26 24"/>';
/**
 * Rises from -16 to -34 while its opacity falls from 0.9 to 0.1.
 */
const steam = (x: number, moment: number) =>
  `<path fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity="${0.9 - moment * 0.8}"
    d="M${x} ${-16 - moment * 18}q7-8 0-16t0-16"/>`;
const petals = (colour: string) =>
  [0, 72, 144, 216, 288]
    .map(
      (turn) => `<ellipse rx="13" ry="22" cy="-22" fill="${colour}" transform="rotate(${turn})"/>`,
    )
    .join('') + '<circle r="12" fill="#f3d27a"/>';
/**
 * The short eye strokes of some faces show as dots, because their round caps are wider than the
 * strokes are long.
 */
const face = (eyes: string, mouth: string) =>
  `<circle r="44" fill="#f7cf5e"/><g fill="none" stroke="#4a3412" stroke-width="6" stroke-linecap="round">
    <path d="${eyes}"/><path d="${mouth}"/></g>`;

export const gifs: Gif[] = [
  {
    id: 'heart',
    words: 'heart love cœur amour',
    background: '#fbe3e4',
    draw: (moment) => move(100, 78, 1.4 + 0.2 * wave(moment), 0, heart('#e2566b')),
  },
  {
    id: 'tea',
    words: 'tea coffee morning thé café matin',
    background: '#7b9e89',
    // The second wisp runs half a loop ahead; the remainder keeps its moment below 1, so 0.75
    // becomes 0.25 and its opacity never drops under 0.1.
    draw: (moment) => move(98, 88, 1.1, 0, cup + steam(-14, moment) + steam(8, (moment + 0.5) % 1)),
  },
  {
    id: 'moon',
    words: 'moon night ramadan eid lune nuit aïd',
    background: '#28345c',
    draw: (moment) =>
      move(92, 78, 1, 6 * wave(moment), moon) +
      move(146, 48, 0.3 + 0.12 * wave(moment), 0, star('#fff')) +
      move(164, 104, 0.3 - 0.12 * wave(moment), 0, star('#fff')),
  },
  {
    id: 'flower',
    words: 'flower thanks spring fleur merci printemps',
    background: '#dcebe0',
    // Five petals stand 72 degrees apart, so a turn of 72 looks like none.
    draw: (moment) => move(100, 76, 1.15, moment * 72, petals('#d987a5')),
  },
  {
    id: 'hello',
    words: 'hello salam smile bonjour salut sourire',
    background: '#dfe8f5',
    draw: (moment) =>
      move(100, 75, 1.1, 14 * wave(moment), face('M-16-10v2M16-10v2', 'M-20 10Q0 32 20 10')),
  },
  {
    id: 'laugh',
    words: 'laugh funny haha rire drôle',
    background: '#f5ead2',
    // Twice the moment makes two bounces in a loop, between 67 and 83.
    draw: (moment) =>
      move(
        100,
        75 + 8 * wave(moment * 2),
        1.1,
        0,
        face('M-24-8l8-8 8 8M8-8l8-8 8 8', 'M-20 8H20Q18 30 0 30T-20 8'),
      ),
  },
  {
    id: 'star',
    words: 'star bravo great étoile super',
    background: '#35506b',
    draw: (moment) => move(100, 76, 1.5, 72 * moment, star('#f3d27a')),
  },
  {
    id: 'sad',
    words: 'sad sorry triste pardon',
    background: '#d5dde6',
    // The tear stands outside the move and so uses coordinates of the box: it falls from 74
    // towards 114 below the left eye and fades out before it starts again.
    draw: (moment) =>
      move(100, 75, 1.1, 0, face('M-16-10v2M16-10v2', 'M-16 22Q0 6 16 22')) +
      `<circle cx="82" cy="${74 + 40 * moment}" r="5" fill="#5b9bd5" opacity="${1 - moment}"/>`,
  },
];
