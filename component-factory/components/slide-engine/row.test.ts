/*
 * Checks the arithmetic of a slide row with plain numbers, without drawing anything. Each row is
 * laid out once and shared, which is possible because the functions return new values and leave
 * the row as it is. Most cases follow the path of a real move: an offset gives a slide, `offsetOf`
 * gives the slide's offset, and `placeAt` gives the index and offset at which the row ends.
 */
import {
  boundOffset,
  glideOf,
  isInView,
  keepPlace,
  keptVelocity,
  layOutRow,
  nearestTurn,
  neighbour,
  offsetOf,
  placeAt,
  slideAfter,
  slideLook,
} from './row.ts';

const slides = (count: number, width: number) => Array.from({ length: count }, () => width);
/** Six slides, each as wide as the room. */
const pages = layOutRow({ widths: slides(6, 300), containerWidth: 300 });
const ring = layOutRow({ widths: slides(5, 300), containerWidth: 360, centered: true, infinite: true });
/** Two and a half slides are in view. */
const cards = layOutRow({ widths: slides(5, 150), containerWidth: 360 });
/**
 * Rests at 0, -100 and -300, and ends at 250 - 600 = -350.
 */
const notes = layOutRow({ widths: [100, 200, 300], containerWidth: 250 });
/**
 * Centred, the same slides rest at 0, -150 and -400, measured from the middle of the first.
 */
const middleNotes = layOutRow({ widths: [100, 200, 300], containerWidth: 250, centered: true });
/**
 * Narrower than the room, so both bounds are 0 and the row can't move.
 */
const fitting = layOutRow({ widths: [100, 100], containerWidth: 360 });

test.each([
  ['to the next slide', pages, -620, -1, 3, -900],
  ['over more than one', pages, -950, -1, 4, -1200],
  ['back', pages, -580, 1, 1, -300],
  ['to the nearest when the finger had no way', pages, -700, 0, 2, -600],
  ['not beyond the last', pages, -1700, -1, 5, -1500],
  ['to the last card that is in view', cards, -320, -1, 4, -390],
  ['back from the end of the cards', cards, -370, 1, 2, -300],
  ['to slides of any width', notes, -120, -1, 2, -300],
  ['to slides of any width, in the middle', middleNotes, -10, -1, 1, -150],
  ['nowhere when all are in view', fitting, -40, -1, 0, 0],
  ['on in a ring', ring, -1220, -1, 0, 0],
  ['back in a ring', ring, 20, 1, 4, -1200],
])('a swipe leads %s', (_, row, offset, heading, index, rest) => {
  const place = placeAt(row, offsetOf(row, slideAfter(row, offset, heading)));
  // Adding 0 turns -0 into 0, which `toEqual` would tell apart.
  expect([place.index, place.offset + 0]).toEqual([index, rest]);
});

test('steps reach both ends and stay there', () => {
  const walk = (row: typeof cards, by: 1 | -1, from: number) => {
    const indexes: number[] = [];
    for (let offset = from, step = 0; step < 5; step++) {
      const place = placeAt(row, offsetOf(row, neighbour(row, offset, by)));
      ({ offset } = place);
      indexes.push(place.index);
    }
    return indexes;
  };
  // From slide 2 a step aims at -450 but is held at -390, the end of the row, where the last slide
  // counts: index 3 is passed over.
  expect(walk(cards, 1, 0)).toEqual([1, 2, 4, 4, 4]);
  expect(walk(cards, -1, -390)).toEqual([2, 1, 0, 0, 0]);
  expect(walk(ring, 1, -600)).toEqual([3, 4, 0, 1, 2]);
  // A width of 119.33 has no exact floating-point value. Without the rounding in `slideAt`, a
  // whole slide could come out a hair too small, and the step would lead to the same slide again.
  const thirds = layOutRow({ widths: slides(7, 358 / 3), containerWidth: 358, infinite: true });
  expect(walk(thirds, 1, 0)).toEqual([1, 2, 3, 4, 5]);
});

test('a ring takes the shorter way and looks the same when it counts anew', () => {
  const go = (from: number, index: number) => nearestTurn(ring, from, index);
  // A result outside 0 to 4 is wanted: from slide 1 to slide 4, -1 means two steps back instead of
  // three ahead.
  expect([go(0, 4), go(0, 1), go(-1200, 0), go(-300, 4)]).toEqual([-1, 1, 5, -1]);
  expect(placeAt(ring, offsetOf(ring, 5))).toEqual({ index: 0, offset: 0, turn: 1500 });
  const { infinite, wrapperWidth, ranges } = ring;
  expect(infinite).toBe(true);
  const seenAt = (offset: number) =>
    ranges.map((range, index) => offset + slideLook(range, wrapperWidth, {}, offset).translateX + index * 300);
  // At -1210 the first two slides are moved on by the ring's 1500, so they stand at 290 and 590,
  // behind the last one at -10.
  expect(seenAt(-1210)).toEqual([290, 590, -610, -310, -10]);
  expect(seenAt(290)).toEqual(seenAt(-1210));
});

test('in a finite row each slide that is pressed becomes the current one', () => {
  // Slides 3 and 4 both end at -390, so the offset can't tell them apart; the third argument says
  // which one was pressed.
  expect([0, 1, 2, 3, 4].map((slide) => placeAt(cards, offsetOf(cards, slide), slide).index)).toEqual([0, 1, 2, 3, 4]);
  expect(placeAt(pages, offsetOf(pages, 99), 99)).toMatchObject({ index: 5, offset: -1500 });
});

test('only a flick glides on', () => {
  // The limit of 320 itself doesn't count as a flick; above it the row glides a twelfth of the
  // speed, 321 / 12 = 26.75.
  expect([320, 321, -1200].map((velocity) => glideOf(velocity, 0))).toEqual([0, 26.75, -100]);
  expect(glideOf(-1200, 1)).toBe(-200);
  expect([-9000, 50].map((offset) => boundOffset(cards, offset))).toEqual([-390, 0]);
});

test('a released row keeps no speed that would carry it past its rest', () => {
  // A way of 100 can use up a speed of 13 * 100 = 1300 at most. Speed against the way, or with no
  // way left, is dropped.
  expect([keptVelocity(-500, -100), keptVelocity(-4000, -100), keptVelocity(500, -100), keptVelocity(200, 0)]).toEqual([-500, -1300, 0, 0]);
});

test('a slide can be brought to the middle of a row whose slides rest at its start', () => {
  // The middle of slide 1 is (360 - 150) / 2 - 150 = -45. For slide 0 it would be 105, which is
  // held at 0 so that no gap opens at the start.
  expect(offsetOf(cards, 1, true)).toBe(-45);
  expect(offsetOf(cards, 0, true)).toBe(0);
});

test.each([
  ['more slides come', cards, layOutRow({ widths: slides(9, 150), containerWidth: 360 }), { index: 4, offset: -390 }, [4, -390]],
  ['the room turns', pages, layOutRow({ widths: slides(6, 700), containerWidth: 700 }), { index: 2, offset: -600 }, [2, -1400]],
  ['slides go', pages, layOutRow({ widths: slides(2, 300), containerWidth: 300 }), { index: 4, offset: -1200 }, [1, -300]],
  ['all slides go', pages, layOutRow({ widths: [], containerWidth: 300 }), { index: 4, offset: -1200 }, [0, 0]],
])('the row keeps its slide when %s', (_, before, after, place, expected) => {
  // A slide whose rest is unchanged keeps the row's offset, here -390 although slide 4 rests at
  // -600. Otherwise the row goes to the rest of the kept slide, or to 0 when none is left.
  const kept = keepPlace(before, after, place);
  expect([kept.index, kept.offset]).toEqual(expected);
});

test('slides change as they leave their rest, and are in view or not', () => {
  const [first, second, third] = pages.ranges;
  const scaleOf = (range = first!) => slideLook(range, 0, { scale: 0.8 }, -150).scale;
  // At -150 the first two slides are half a width from their rests, so half of the change applies:
  // 1 - 0.2 / 2 = 0.9. The third is more than a width away and gets no less than 0.8.
  expect([scaleOf(first), scaleOf(second), scaleOf(third)]).toEqual([0.9, 0.9, 0.8]);
  expect(cards.ranges.map((range) => isInView(cards, range, 0))).toEqual([true, true, true, false, false]);
  // The last slide of the ring is in view at the start, since it is turned by -1500 and stands
  // just before the first.
  expect(ring.ranges.map((range) => isInView(ring, range, 0))).toEqual([true, true, false, false, true]);
});
