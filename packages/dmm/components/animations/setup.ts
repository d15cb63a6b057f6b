import { animation, box, circle, fill, group, line, moving, stroke } from '@component-factory/base/lottie';
import { budgetRing, coin, type Colors, doneMark, goAndReturn, receipt } from './shapes.ts';

const FRAMES = 180;

type Canvas = { width: number; height: number };
/** What is drawn for a height of 100 fills the canvas: its height is the scale, in per cent. */
const draw = ({ width, height }: Canvas, ...groups: ReturnType<typeof group>[]) =>
  animation({ width, height, frames: FRAMES }, group({ scale: [height, height] }, ...groups));

/** What a receipt lists goes to its category. */
export const createSetupSorting = (colors: Colors, canvas: Canvas) => {
  const paints = [colors.gold, colors.warm, colors.cool];
  const places = paints.map((color, index) => ({ color, y: (index - 1) * 30, start: 10 + index * 36 }));
  return draw(
    canvas,
    ...places.map(({ color, y, start }) => {
      const way = moving({ 0: [-40, y / 3], [start]: [-40, y / 3], [start + 36]: [42, y], [FRAMES]: [42, y] });
      const size = moving({ 0: [0, 0], [start]: [0, 0], [start + 10]: [100, 100], [start + 36]: [100, 100], [start + 48]: [0, 0] });
      return group({ at: way, scale: size }, circle(10), fill(color));
    }),
    ...places.map(({ color, y, start }) => {
      const beat = moving({
        0: [100, 100],
        [start + 32]: [100, 100],
        [start + 44]: [122, 122],
        [start + 60]: [100, 100],
        [FRAMES]: [100, 100],
      });
      return group({ at: [42, y], scale: beat }, group({}, circle(12), fill(color)), group({}, circle(24), fill(color, 25)));
    }),
    group({ at: [-40, 0], scale: [115, 115] }, ...receipt(colors)),
  );
};

const bell = ({ gold, ink }: Colors) => [
  group({}, circle(6, [0, -17]), circle(9, [0, 15]), fill(ink)),
  group({}, box(36, 6, 3, [0, 11]), box(26, 18, 2, [0, 2]), box(26, 30, 13, [0, -2]), fill(gold)),
];

/** A bell that rings, and is heard. */
export const createSetupNotification = (colors: Colors, canvas: Canvas) => {
  const swing = moving({ 0: 0, 12: 14, 28: -14, 44: 10, 60: -6, 72: 0, [FRAMES]: 0 });
  const wave = (side: number) =>
    group(
      { at: [side * 34, -6], opacity: moving({ 0: 0, 20: 100, 60: 100, 80: 0, [FRAMES]: 0 }) },
      line([0, -10], [side * 5, 0], [0, 10]),
      stroke(colors.brand, 3),
    );
  return draw(
    canvas,
    group({ at: [20, 22], scale: goAndReturn([0, 0], [90, 90], { from: 70, frames: FRAMES }, 18) }, ...doneMark(colors)),
    group({ rotation: swing }, ...bell(colors)),
    wave(-1),
    wave(1),
    group({}, circle(90), fill(colors.light)),
  );
};

/** A ring that closes between bars that grow. */
export const createSetupPreparing = (colors: Colors, canvas: Canvas) => {
  const bars = [
    { x: -70, height: 34, color: colors.cool },
    { x: -54, height: 52, color: colors.warm },
    { x: 54, height: 42, color: colors.gold },
    { x: 70, height: 26, color: colors.cool },
  ];
  return draw(
    canvas,
    group({}, ...coin(colors)),
    ...budgetRing(colors, { diameter: 70, share: 100 }, { from: 10, frames: FRAMES }),
    ...bars.map(({ x, height, color }, index) =>
      group(
        { at: [x, 36], scale: goAndReturn([100, 20], [100, 100], { from: 15 + index * 12, frames: FRAMES }) },
        box(10, height, 3, [0, -height / 2]),
        fill(color),
      ),
    ),
  );
};
