/*
 * Pins down measures of the finished composed element theme: the square fallback, the ring and the
 * content share.
 */
import { ComposedElementTheme } from './composedElement.ts';

const { round, square } = ComposedElementTheme.shape;

test('a square element without a corner of its own is round', () => {
  // Nano has no corner radius, so its square container falls back to the round one.
  expect(square.size.nano.container.native).toEqual(round.size.nano.container.native);
  // Medium does have a radius, 8, so the square shape keeps it on a 40 by 40 box.
  expect(square.size.medium.container.native).toEqual({ styles: { width: 40, height: 40, borderRadius: 8 } });
});

test('the ring around an element never gets thinner than a pixel', () => {
  expect(round.size.xxxSmall.defaultCircularProgressBar).toEqual({ thickness: 1, size: 20 });
  // The ring is larger than the element: 50 around the 40 wide medium one.
  expect(round.size.medium.defaultCircularProgressBar).toEqual({ thickness: 2, size: 50 });
});

test('the content takes its share of the element', () =>
  expect(round.size.medium.content.inner.native).toEqual({ styles: { width: '60%', height: '60%' } }));
