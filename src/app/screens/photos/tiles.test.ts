/*
 * Checks the keys under which new pictures are uploaded, by replaying taps on the grid. `walk`
 * builds the picked list with the real `place` and `withMain`, and `keysOf` turns the upload map
 * round, so that each case reads as picture to key.
 */
import type { Picture } from '@dmrdev/valtry';

import { listTiles, place, toPictureSlotMap, withMain, type NewPhoto } from './tiles';

/** A number taps that tile and picks the next picture of "a", "b", "c"; a letter makes that one main. */
function walk(stored: Picture[], moves: (number | string)[]) {
  // Enough for three taps in a case; a fourth would find no name left.
  const names = ['a', 'b', 'c'];
  return moves.reduce<NewPhoto[]>((picked, move) => {
    if (typeof move === 'string')
      return withMain(
        picked,
        picked.find(({ uri }) => uri === move)!,
      );
    const uri = names.shift()!;
    const picture = { uri, hash: uri, name: 'image.jpg', size: 1, type: 'image/jpeg' };
    // The grid is listed again for each tap, since earlier moves can shift its tiles. A free tile
    // gives undefined, which `place` takes as nothing to replace.
    return place(picked, picture, move, listTiles(stored, picked)[move]);
  }, []);
}

const keysOf = (stored: Picture[], picked: NewPhoto[]) =>
  Object.fromEntries(
    Object.entries(toPictureSlotMap(stored, picked)).map(([key, { uri }]) => [uri, Number(key)]),
  );
const storing = (...ids: number[]) => ids.map((id) => ({ id }) as Picture);

// Take tile 4 tapped twice with two photos stored: "a" gets 4, "b" finds it taken and gets the
// first free number from 2 up, which is 2. Sorting then gives 2 to "a" and 4 to "b".
test.each([
  ['a new picture keeps its tile', [811, 812], [3], { a: 3 }],
  ['the first of all is the main one', [], [2, 4], { a: -1, b: 4 }],
  ['one tile tapped twice loses nothing', [811, 812], [4, 4], { a: 2, b: 4 }],
  ['keys rise as the grid reads', [811], [5, 3], { a: 3, b: 5 }],
  ['a replacement', [811, 812], [0, 1], { a: 816, b: 817 }],
  ['a replacement of a replacement', [811, 812], [1, 1], { b: 817 }],
  ['a replacement made main', [811, 812], [1, 'a'], { a: -812 }],
  ['a main one that gives way', [811, 812], [1, 'a', 2, 'b'], { a: 817, b: -1 }],
])('upload keys: %s', (_, ids, moves, keys) => {
  const stored = storing(...ids);
  expect(keysOf(stored, walk(stored, moves))).toEqual(keys);
});

// With 812 gone there is nothing to replace, so "a" goes out as an added picture under its tapped
// tile, 1, and not under 817.
test('a replacement is still sent when its photo has gone meanwhile', () => {
  expect(keysOf(storing(811), walk(storing(811, 812), [1]))).toEqual({ a: 1 });
});
