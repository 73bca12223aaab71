import type { Frame } from '@/platform/screen';

import type { Area, Point } from './placement';

export type PopupPosition =
  | 'bottomLeft'
  | 'bottomRight'
  | 'bottom'
  | 'top'
  | 'topLeft'
  | 'topRight'
  | 'center'
  | 'left'
  | 'right'
  | 'belowOption';

/** Where a pop-up menu opens; it changes sides where it would leave the area. */
export function placePopup(
  position: PopupPosition,
  trigger: Frame,
  menu: Pick<Frame, 'width' | 'height'>,
  area: Area,
): Point {
  const { x, y, width: tw, height: th } = trigger;
  const { width: mw, height: mh } = menu;

  const clamp = (left: number) => {
    if (left + mw > area.right) return area.right - mw;
    return Math.max(left, area.left);
  };
  const centre = (top: number) => {
    if (top < area.top) return area.top;
    return top + mh > area.bottom ? area.bottom - mh : top;
  };
  const below = (gap = 0) => (y + th + gap + mh > area.bottom ? y - mh - gap : y + th + gap);
  const above = () => (y - mh - th < area.top ? y + th : y - mh - th);

  const beside = x - mw / 2;
  switch (position) {
    case 'bottomLeft':
      return { left: clamp(x - mw + tw / 2 + 10), top: below(10) };
    case 'bottomRight':
      return { left: clamp(x), top: below() };
    case 'bottom':
      return { left: clamp(beside), top: below() };
    case 'top':
      return { left: clamp(beside), top: above() };
    case 'topLeft':
      return { left: clamp(x - mw + tw / 2), top: above() };
    case 'topRight':
      return { left: clamp(x), top: above() };
    case 'center':
      return { left: clamp(beside), top: centre(y - (mh + th) / 2) };
    case 'left': {
      const left = x - mw - tw / 2;
      return { left: left < area.left ? x + tw * 1.5 : left, top: centre(y - (mh - th) / 2) };
    }
    case 'right': {
      const isOver = x + tw / 2 + mw > area.right;
      return { left: isOver ? x - mw - tw / 2 : x + tw / 2, top: centre(y - (mh - th) / 2) };
    }
    case 'belowOption':
      return { left: Math.max(area.left, Math.min(beside, area.right - mw - 15)), top: below() };
    default:
      return { left: 0, top: 0 };
  }
}
