import type { Frame } from '@/platform/screen';

export interface Point {
  left: number;
  top: number;
}

/** The part of the screen that a menu may cover. */
export interface Area extends Point {
  right: number;
  bottom: number;
}

export type ViewPopupPosition =
  | 'bottom'
  | 'bottomLeft'
  | 'bottomRight'
  | 'top'
  | 'topLeft'
  | 'topRight'
  | 'left'
  | 'right'
  | 'hidden-trigger';

type Size = Pick<Frame, 'width' | 'height'>;

const GAP = 4;

/** Where a context menu stands beside its trigger. */
export function placeBeside(position: ViewPopupPosition, trigger: Frame, menu: Size): Point {
  const { x, y, width, height } = trigger;
  const below = y + height + GAP;
  const above = y - menu.height - GAP;
  const places: Record<ViewPopupPosition, Point> = {
    bottom: { left: x, top: below },
    bottomLeft: { left: x - menu.width, top: below },
    bottomRight: { left: x + width, top: below },
    top: { left: x, top: above },
    topLeft: { left: x - menu.width, top: above },
    topRight: { left: x + width, top: above },
    left: { left: x - menu.width - GAP, top: y - 29 },
    right: { left: x + width + GAP, top: y },
    'hidden-trigger': { left: x + width * 1.4 - menu.width, top: y - 10 },
  };
  return places[position] ?? places.bottom;
}

/** How far the menu slides to stay on the screen; reckoned from where it stands at a rough guess. */
export function slideIntoArea(
  position: ViewPopupPosition,
  trigger: Frame,
  menu: Size,
  area: Area,
): { x: number; y: number } {
  const { x, y, width, height } = trigger;
  const guesses: Record<ViewPopupPosition, [dx: number, dy: number]> = {
    bottom: [0, height],
    bottomLeft: [-width, height],
    bottomRight: [width, height],
    top: [0, -menu.height],
    topLeft: [-width, -menu.height],
    topRight: [width, -menu.height],
    left: [-menu.width, 0],
    right: [width, 0],
    'hidden-trigger': [-x, 0],
  };
  const [dx, dy] = guesses[position] ?? [0, 0];
  return {
    x: slide(x + dx, menu.width, area.left, area.right),
    y: slide(y + dy, menu.height, area.top, area.bottom),
  };
}

const MARGIN = 8;

function slide(start: number, length: number, from: number, to: number) {
  const over = start + length - to;
  if (over > 0) return -(over + MARGIN);
  return start < from ? from - start + MARGIN : 0;
}
