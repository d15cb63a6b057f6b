import { animation, box, circle, fill, group, moving, stroke } from '@component-factory/base/lottie';
import { type Colors, lens, receipt } from './shapes.ts';

const FRAMES = 180;

const search = (colors: Colors) => [
  group({ at: moving({ 0: [18, 16], 60: [-10, 4], 120: [14, -14], [FRAMES]: [18, 16] }) }, ...lens(colors)),
  group({}, ...receipt(colors)),
];

/** A lens that finds nothing on a receipt. */
export const createEmptyState = (colors: Colors) =>
  animation({ width: 100, height: 100, frames: FRAMES }, ...search(colors), group({}, circle(96), fill(colors.light)));

/** The same between clouds. */
export const createWideEmptyState = (colors: Colors) => {
  const cloud = (x: number, y: number, drift: number) =>
    group(
      { at: moving({ 0: [x, y], [FRAMES / 2]: [x + drift, y], [FRAMES]: [x, y] }) },
      box(46, 14, 7),
      box(26, 14, 7, [4, -8]),
      fill(colors.light),
    );
  return animation(
    { width: 200, height: 100, frames: FRAMES },
    ...search(colors),
    cloud(-66, 12, 8),
    cloud(66, -8, -8),
    group({}, circle(88), fill(colors.light)),
  );
};

/** Places for categories, which take turns to be noticed. */
export const createCategoriesEmptyState = (colors: Colors, width: number) => {
  const paints = [colors.brand, colors.gold, colors.warm, colors.cool];
  return animation(
    { width, height: 100, frames: FRAMES },
    ...paints.map((color, index) => {
      const start = index * 40;
      const beat = moving({
        0: [100, 100],
        [start + 1]: [100, 100],
        [start + 20]: [116, 116],
        [start + 40]: [100, 100],
        [FRAMES]: [100, 100],
      });
      return group(
        { at: [index % 2 ? 21 : -21, index < 2 ? -21 : 21], scale: beat },
        group({}, box(16, 4, 2), box(4, 16, 2), fill(color)),
        group({}, circle(34), fill(color, 15), stroke(color, 2)),
      );
    }),
  );
};
