import { placeBeside, slideIntoArea, type ViewPopupPosition } from './placement';
import { placePopup, type PopupPosition } from './popup-placement';

const area = { left: 0, top: 40, right: 390, bottom: 800 };
const menu = { width: 150, height: 120 };
const trigger = (x: number, y: number) => ({ x, y, width: 24, height: 20 });

test.each<[ViewPopupPosition, left: number, top: number]>([
  ['bottom', 200, 324],
  ['bottomLeft', 50, 324],
  ['bottomRight', 224, 324],
  ['top', 200, 176],
  ['topLeft', 50, 176],
  ['topRight', 224, 176],
  ['left', 46, 271],
  ['right', 228, 300],
  ['hidden-trigger', 83.6, 290],
  ['elsewhere' as 'bottom', 200, 324],
])('a context menu "%s" stands at %d, %d', (position, left, top) => {
  const place = placeBeside(position, trigger(200, 300), menu);
  expect(place.left).toBeCloseTo(left);
  expect(place.top).toBe(top);
});

test.each<[ViewPopupPosition, x: number, y: number, slide: { x: number; y: number }]>([
  ['bottom', 200, 300, { x: 0, y: 0 }],
  // Over the lower edge by 30, over the right one by 12.
  ['hidden-trigger', 300, 710, { x: 0, y: -38 }],
  ['bottomRight', 228, 300, { x: -20, y: 0 }],
  ['left', 100, 300, { x: 58, y: 0 }],
  ['top', 200, 100, { x: 0, y: 68 }],
])('a context menu "%s" of a trigger at %d, %d slides', (position, x, y, slide) => {
  expect(slideIntoArea(position, trigger(x, y), menu, area)).toEqual(slide);
});

test.each<[PopupPosition, x: number, y: number, left: number, top: number]>([
  ['bottomLeft', 200, 300, 72, 330],
  ['bottomLeft', 50, 700, 0, 570],
  ['bottomRight', 200, 300, 200, 320],
  ['bottomRight', 300, 700, 240, 580],
  ['bottom', 200, 300, 125, 320],
  ['top', 200, 300, 125, 160],
  ['top', 200, 100, 125, 120],
  ['topLeft', 200, 300, 62, 160],
  ['topRight', 300, 300, 240, 160],
  ['center', 200, 300, 125, 230],
  ['center', 200, 60, 125, 40],
  ['center', 200, 790, 125, 680],
  ['left', 200, 300, 38, 250],
  ['left', 100, 300, 136, 250],
  ['right', 200, 300, 212, 250],
  ['right', 300, 300, 138, 250],
  ['belowOption', 200, 300, 125, 320],
  ['belowOption', 310, 300, 225, 320],
  ['belowOption', 350, 300, 225, 320],
  ['elsewhere' as 'top', 200, 300, 0, 0],
])('a pop-up menu "%s" of a trigger at %d, %d opens at %d, %d', (position, x, y, left, top) => {
  expect(placePopup(position, trigger(x, y), menu, area)).toEqual({ left, top });
});
