/** A slide's width, and the row's offsets at which it rests and at which it stands in the middle. */
export type SlideRange = { width: number; rest: number; middle: number };

/** How the slides lie. The row's offset is 0 at its first slide, and less at later ones. */
export type Row = {
  ranges: readonly SlideRange[];
  wrapperWidth: number;
  containerWidth: number;
  /** The offsets at the start and at the end. */
  clampOffset: { MIN: number; MAX: number };
  /** A ring: after the last slide comes the first one again, and the offset runs on. All slides have one width. */
  infinite: boolean;
};

/** Where a row stands. */
export type Place = { index: number; offset: number };

type RowInput = { widths: readonly number[]; containerWidth: number; centered?: boolean; infinite?: boolean };

export const layOutRow = ({ widths, containerWidth, centered = false, infinite = false }: RowInput): Row => {
  const [first = 0] = widths;
  let wrapperWidth = 0;
  const ranges = widths.map((width) => {
    const start = wrapperWidth;
    wrapperWidth += width;
    const middle = ((centered ? first : containerWidth) - width) / 2 - start;
    return { width, rest: centered ? middle : 0 - start, middle };
  });
  const MAX = centered ? (ranges.at(-1)?.rest ?? 0) : Math.min(0, containerWidth - wrapperWidth);
  return { ranges, wrapperWidth, containerWidth, clampOffset: { MIN: 0, MAX }, infinite: infinite && wrapperWidth > 0 };
};

const within = (value: number, least: number, most: number): number => {
  'worklet';
  return Math.max(least, Math.min(most, value));
};

export const boundOffset = ({ infinite, clampOffset }: Row, offset: number): number => {
  'worklet';
  return infinite ? offset : within(offset, clampOffset.MAX, clampOffset.MIN);
};

/** Where the row goes for a slide; a ring counts its slides on and on, in both directions. */
export const offsetOf = (row: Row, slide: number, atMiddle = false): number => {
  'worklet';
  const { ranges, infinite } = row;
  const range = ranges[infinite ? 0 : within(slide, 0, ranges.length - 1)];
  if (!range) return 0;
  return boundOffset(row, (atMiddle ? range.middle : range.rest) - (infinite ? slide * range.width : 0));
};

/** The slide that rests at an offset; between two of them, a fraction. */
export const slideAt = ({ ranges, infinite, wrapperWidth }: Row, offset: number): number => {
  'worklet';
  if (infinite) return Math.round((-1000 * offset * ranges.length) / wrapperWidth) / 1000; // rounded, or a whole slide could be missed by a hair
  const next = ranges.findIndex(({ rest }) => rest < offset);
  if (next < 0) return Math.max(0, ranges.length - 1);
  const [before, after] = [ranges[next - 1], ranges[next]];
  return before && after ? next - (offset - after.rest) / (before.rest - after.rest) : 0;
};

/** Where the row stands once it has gone to an offset, and by how much a ring's offset is then counted anew. */
export const placeAt = (row: Row, target: number, slide?: number): Place & { turn: number } => {
  'worklet';
  const { ranges, infinite, wrapperWidth, clampOffset } = row;
  const offset = boundOffset(row, target);
  const last = Math.max(0, ranges.length - 1);
  const reached = slide ?? Math.floor(slideAt(row, offset));
  if (infinite) {
    const rounds = Math.floor(reached / ranges.length);
    const turn = rounds * wrapperWidth;
    return { index: reached - rounds * ranges.length, offset: offset + turn, turn };
  }
  // At the end of the row several slides may be in view: the last one counts.
  const isAtEnd = offset < clampOffset.MIN && offset <= clampOffset.MAX;
  return { index: slide === undefined && isAtEnd ? last : within(reached, 0, last), offset, turn: 0 };
};

/** The slide before or after the place where the row stands. */
export const neighbour = (row: Row, offset: number, by: 1 | -1): number => {
  'worklet';
  return by > 0 ? Math.floor(slideAt(row, offset)) + 1 : Math.ceil(slideAt(row, offset)) - 1;
};

/** The slide at which a swipe ends: the next one on the way of the finger, or the nearest if it had none. */
export const slideAfter = (row: Row, offset: number, heading: number): number => {
  'worklet';
  const slide = slideAt(row, offset);
  if (heading === 0) return Math.round(slide);
  return heading < 0 ? Math.ceil(slide) : Math.floor(slide);
};

/** The shorter way around a ring to the slide of an index. */
export const nearestTurn = (row: Row, offset: number, index: number): number => {
  'worklet';
  const { length } = row.ranges;
  return row.infinite ? index + length * Math.round((slideAt(row, offset) - index) / length) : index;
};

/** How many slides lie between two, the shorter way. */
export const distanceBetween = ({ ranges, infinite }: Row, one: number, other: number): number => {
  'worklet';
  const distance = Math.abs(one - other);
  return infinite ? Math.min(distance, ranges.length - distance) : distance;
};

const SLOWEST_FLICK = 320;
const GLIDE = 1 / 12;

/** How far a row without resting places glides on, after a finger of so many pixels a second. */
export const glideOf = (velocity: number, momentumMultiplier: number): number => {
  'worklet';
  return Math.abs(velocity) > SLOWEST_FLICK ? (1 + momentumMultiplier) * velocity * GLIDE : 0;
};

/** Of the spring that moves the row, a second. */
const BRAKING = 13;

/** The speed that a released row keeps: as much as it can lose on its way, so that it doesn't swing past its rest. */
export const keptVelocity = (velocity: number, way: number): number => {
  'worklet';
  return velocity * way > 0 ? Math.sign(way) * Math.min(Math.abs(velocity), BRAKING * Math.abs(way)) : 0;
};

/** The place to keep when slides come, go or change their sizes. */
export const keepPlace = (before: Row, after: Row, { index, offset }: Place): Place => {
  'worklet';
  const kept = within(index, 0, Math.max(0, after.ranges.length - 1));
  const isUnmoved = before.ranges[index]?.rest === after.ranges[index]?.rest;
  return { index: kept, offset: isUnmoved ? boundOffset(after, offset) : offsetOf(after, kept) };
};

export const edgesAt = ({ infinite, clampOffset: { MIN, MAX } }: Row, offset: number): { start: boolean; end: boolean } => {
  'worklet';
  return { start: !infinite && offset >= MIN, end: !infinite && offset <= MAX };
};

/** How far a ring's slide stands from its place in the row, so that the ring has no gap. Without a ring, its length is 0. */
const turnOf = (ring: number, middle: number, offset: number): number => {
  'worklet';
  return ring === 0 ? 0 : ring * Math.round((middle - offset) / ring);
};

export const ringOf = ({ infinite, wrapperWidth }: Row): number => (infinite ? wrapperWidth : 0);

export const isInView = (row: Row, { width, middle }: SlideRange, offset: number): boolean =>
  Math.abs(offset + turnOf(ringOf(row), middle, offset) - middle) < (row.containerWidth + width) / 2 - 1;

/** What these become on a slide that is a whole width away from its rest. */
export type Interpolators = { opacity?: number; scale?: number };

export const slideLook = ({ width, rest, middle }: SlideRange, ring: number, { opacity = 1, scale = 1 }: Interpolators, offset: number) => {
  'worklet';
  const translateX = turnOf(ring, middle, offset);
  const away = width === 0 ? 0 : Math.min(1, Math.abs(offset + translateX - rest) / width);
  return { translateX, opacity: 1 + (opacity - 1) * away, scale: 1 + (scale - 1) * away };
};
