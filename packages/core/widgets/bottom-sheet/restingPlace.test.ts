import { restingPlace } from './restingPlace.ts';

test.each([
  [-20, 400, 0],
  [199, 400, 0],
  [200, 400, 400],
  [500, 400, 400],
  [599, 800, 400],
  [600, 800, 800],
])('a sheet of 400 that is let go at %d, and can be pulled up to %d, rests at %d', (pulled, most, place) => {
  expect(restingPlace(pulled, 400, most)).toBe(place);
});
