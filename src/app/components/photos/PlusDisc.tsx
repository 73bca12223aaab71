import { makeIcon } from '@/app/icons/engine';
import { disc, line, tint } from '@/app/icons/shapes';

/** Its plus has the colour of the page, unless `bgcolor` names another. */
export const PlusDisc = makeIcon(20, 20, [
  disc(10, 10, 10, tint('GREEN_500')),
  line('M10 5.5v9M5.5 10h9', 1.8, tint('WHITE', 'absent', 'bgcolor')),
]);
