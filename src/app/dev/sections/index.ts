/*
 * Gathers the sections into one object under their component names, for a caller to list or look
 * up.
 */
import { Boxes } from './Boxes';
import { Buttons } from './Buttons';
import { Choices } from './Choices';
import { Dialogs } from './Dialogs';
import { Editors } from './Editors';
import { Fields } from './Fields';
import { Frames } from './Frames';
import { Headers } from './Headers';
import { Lists } from './Lists';
import { Menus } from './Menus';
import { Overlays } from './Overlays';
import { Portraits } from './Portraits';
import { Switches } from './Switches';
import { Texts } from './Texts';
import { Waiting } from './Waiting';

/**
 * Keys keep the order in which they are written, so a loop over them runs from `Texts` to
 * `Dialogs`.
 */
export const sections = {
  Texts,
  Buttons,
  Boxes,
  Headers,
  Frames,
  Fields,
  Choices,
  Editors,
  Portraits,
  Switches,
  Lists,
  Menus,
  Waiting,
  Overlays,
  Dialogs,
};
