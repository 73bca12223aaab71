import { makeIcon } from '@/app/icons/engine';
import { glyph } from '@/app/icons/all-outlines';
import { disc, down, fade } from '@/app/icons/shapes';

/** A shield, and the lock that goes with it. */
export const SecureAccountPicture = makeIcon(160, 160, [
  disc(80, 80, 80, fade('SAPPHIRE_200', 1, 'SAPPHIRE_100')),
  glyph('shieldCheck', down('#9CC9A2', '#5AA564'), [40, 34, 80, 92]),
  disc(118, 116, 22, '#EEC981'),
  glyph('lockKeyhole', '#795510', [107, 104, 22, 23]),
]);
