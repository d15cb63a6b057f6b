import { parseColor } from '#theme/blocks/colors.ts';
import type { AnimationSource } from '#theme/types.ts';

/** Vector-animation data, written as shapes. Lengths are the canvas's units, times are frames, shares are percent. */
type Still = number | readonly number[];
type Moving = { a: 1; k: readonly object[] };
type Value = Still | Moving;

const FRAMES_PER_SECOND = 60;
/** How a frame is left (o) and the next one reached (i). */
const CURVES = {
  smooth: { o: { x: [0.45], y: [0] }, i: { x: [0.55], y: [1] } },
  linear: { o: { x: [0.5], y: [0.5] }, i: { x: [0.5], y: [0.5] } },
};

/** A value by frame. */
export const moving = (frames: Readonly<Record<number, Still>>, curve: keyof typeof CURVES = 'smooth'): Moving => {
  const { i, o } = CURVES[curve];
  const keys = Object.entries(frames).map(([frame, value]) => ({ t: Number(frame), s: [value].flat(), i, o }));
  return { a: 1, k: keys.toSorted((one, other) => one.t - other.t) }; // a record has its whole frames first
};
const property = (value: Value) => (typeof value === 'object' && 'a' in value ? value : { a: 0, k: value });

const colored = (color: string, opacity: Value) => {
  const { r, g, b } = parseColor(color) ?? { r: 0, g: 0, b: 0 };
  return { c: property([r / 255, g / 255, b / 255, 1]), o: property(opacity) };
};

export const circle = (diameter: number, center: Still = [0, 0]) => ({ ty: 'el', s: property([diameter, diameter]), p: property(center) });
export const box = (width: number, height: number, radius: number, center: Still = [0, 0]) => ({
  ty: 'rc',
  s: property([width, height]),
  p: property(center),
  r: property(radius),
});
export const line = (...points: readonly (readonly [number, number])[]) => {
  const straight = () => points.map(() => [0, 0]); // twice: players write into them
  return { ty: 'sh', ks: { a: 0, k: { i: straight(), o: straight(), v: points, c: false } } };
};
export const fill = (color: string, opacity: Value = 100) => ({ ty: 'fl', r: 1, ...colored(color, opacity) });
export const stroke = (color: string, width: number, opacity: Value = 100) => ({
  ty: 'st',
  w: property(width),
  lc: 2,
  lj: 2,
  ...colored(color, opacity),
});
/** Draws the outline from one share of its length to another. */
export const trim = (start: Value, end: Value) => ({ ty: 'tm', s: property(start), e: property(end), o: property(0), m: 1 });

type Placing = { at?: Value; rotation?: Value; scale?: Value; opacity?: Value };
/** Shapes that are painted and moved together; the first lies on top. */
export const group = ({ at = [0, 0], rotation = 0, scale = [100, 100], opacity = 100 }: Placing, ...items: readonly object[]) => ({
  ty: 'gr',
  it: [
    ...items,
    {
      ty: 'tr',
      p: property(at),
      a: property([0, 0]),
      s: property(scale),
      r: property(rotation),
      o: property(opacity),
      sk: property(0),
      sa: property(0),
    },
  ],
});

type Canvas = { width: number; height: number; frames: number };
/** The canvas's middle is the origin. */
export const animation = ({ width, height, frames }: Canvas, ...groups: readonly ReturnType<typeof group>[]): AnimationSource => {
  const span = { ip: 0, op: frames };
  const placed = {
    o: property(100),
    r: property(0),
    p: property([width / 2, height / 2, 0]),
    a: property([0, 0, 0]),
    s: property([100, 100, 100]),
  };
  const layer = { ddd: 0, ind: 1, ty: 4, nm: 'shapes', sr: 1, ks: placed, ao: 0, shapes: groups, st: 0, bm: 0, ...span };
  return { v: '5.7.0', fr: FRAMES_PER_SECOND, w: width, h: height, assets: [], layers: [layer], ...span };
};
