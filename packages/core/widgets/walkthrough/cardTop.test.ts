import { cardTop } from './cardTop.ts';

const card = { cardHeight: 150, gap: 12, isBelow: false, screen: { height: 800, top: 50, bottom: 30 } };

test.each([
  ['below its target', { isBelow: true, target: { top: 200, height: 50 } }, 262],
  ['above its target', { target: { top: 400, height: 50 }, gap: 32 }, 218],
  ['in the middle', {}, 325],
  ['where it is told', { top: 100, target: { top: 400, height: 50 } }, 100],
  ['on the other side, where there is room', { target: { top: 90, height: 50 } }, 152],
  ['below the status bar', { target: { top: 90, height: 600 } }, 50],
  ['above the bottom bar', { top: 700 }, 620],
])('a card stands %s', (_, place, top) => {
  expect(cardTop({ ...card, ...place })).toBe(top);
});
