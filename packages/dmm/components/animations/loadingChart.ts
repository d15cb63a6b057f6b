import type { AnimationSource } from '@component-factory/base';

const WIDTH = 375;
const HEIGHT = 170;
const FRAMES = 240;
const SPAN = { ip: 0, op: FRAMES, st: 0 };
const MIDDLE = [WIDTH / 2, HEIGHT / 2, 0];

const still = (k: number | number[]) => ({ a: 0, k });
const placed = (at: number[], anchor: number[]) => ({
  o: still(100),
  r: still(0),
  p: still(at),
  a: still(anchor),
  s: still([100, 100, 100]),
});

/** Just outside the canvas at the sides and at the bottom. */
const SIDE = 192;
const BOTTOM = 88;

/** The ground below a line that passes, from left to right, through these heights under the middle. */
const wave = (heights: readonly number[]) => {
  const step = (2 * SIDE) / (heights.length - 1);
  const top = heights.map((height, index) => [index * step - SIDE, height]);
  const corners = [
    [SIDE, BOTTOM],
    [-SIDE, BOTTOM],
  ];
  const bend = (length: number) => [...top.map(() => [length, 0]), ...corners.map(() => [0, 0])];
  return { i: bend(-step / 2), o: bend(step / 2), v: [...top, ...corners], c: true };
};

/** A shape each, though the last is the first: players write into them. */
const SHAPES = [
  [12, 30, -6, -22, 10, 34, 18],
  [-10, -30, 4, 30, 6, -14, 8],
  [20, 8, -28, -12, 28, 16, -12],
  [4, 36, 22, -16, -32, 2, 24],
  [12, 30, -6, -22, 10, 34, 18],
].map(wave);

const shape = {
  ty: 'gr',
  it: [
    {
      ty: 'sh',
      ks: {
        a: 1,
        k: SHAPES.map((path, index) => ({ t: index * 60, s: [path], o: { x: 0.74, y: 0 }, i: { x: 0.15, y: 1 } })),
      },
    },
    { ty: 'fl', r: 1, c: still([0, 0, 0, 1]), o: still(10) },
    { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100), sk: still(0), sa: still(0) },
  ],
};

/** A faint wave that swells and settles where a chart will be. */
export const createLoadingChart = (): AnimationSource & { nm: string; ddd: number; markers: unknown[] } => ({
  v: '5.9.0',
  fr: 59.94,
  ip: 0,
  op: FRAMES,
  w: WIDTH,
  h: HEIGHT,
  nm: '#WAVE_02',
  ddd: 0,
  assets: [
    {
      id: 'comp_0',
      nm: '#WAVE_01',
      layers: [{ ddd: 0, ind: 1, ty: 4, nm: 'WAVE_01', sr: 1, ks: placed(MIDDLE, [0, 0, 0]), ao: 0, shapes: [shape], bm: 0, ...SPAN }],
    },
  ],
  layers: [
    {
      ddd: 0,
      ind: 1,
      ty: 0,
      nm: '#WAVE_01',
      refId: 'comp_0',
      sr: 1,
      ks: placed(MIDDLE, MIDDLE),
      ao: 0,
      w: WIDTH,
      h: HEIGHT,
      bm: 0,
      ...SPAN,
    },
  ],
  markers: [],
});
