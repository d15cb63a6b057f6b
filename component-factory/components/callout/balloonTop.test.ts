/*
 * Checks `balloonTop` on a screen 800 high: 400 + 40 + 8 = 448, 600 - 8 - 200 = 392, and -408
 * raised to the top inset of 50.
 */
import { balloonTop } from './balloonTop.ts';

const client = { width: 400, height: 800, insets: { top: 50, bottom: 30 } };

test.each([
  ['below its element', 400, 200, 448],
  ['above it where there is no room below', 600, 200, 392],
  ['never under the phone’s own bars', 200, 600, 50],
])('a balloon lies %s', (_, y, height, top) => {
  expect(balloonTop({ anchor: { y, height: 40 }, height, client, gap: 8 })).toBe(top);
});
