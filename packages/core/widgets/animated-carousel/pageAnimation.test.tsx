import { pageAnimation } from './pageAnimation.ts';

test.each([
  [undefined, 1, 1, 200, 1],
  [undefined, -2, 1, -400, 1],
  [{ inputRange: [-0.5, 0, 0.5], scale: [0.6, 1, 0.6], opacity: [0.8, 1, 0.8] } as const, 1, 0.6, 400, 0.8],
])('with %j, %d pages away', (interpolators, offset, scale, translateX, opacity) => {
  expect(pageAnimation(200, interpolators)(offset)).toEqual({ transform: [{ scale }, { translateX }], opacity });
});
