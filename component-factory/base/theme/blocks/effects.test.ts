/*
 * Checks that opacity 80 becomes an alpha of 0.8 and that a stop without one is unchanged.
 */
import { composeGradient } from './effects.ts';

test("a gradient's opacities are percentages", () =>
  expect(composeGradient({ colors: [{ value: '#FFFFFF', opacity: 80 }, { value: '#000000' }], angle: 90 })).toEqual({
    colors: ['rgba(255, 255, 255, 0.8)', '#000000'],
    angle: 90,
  }));
