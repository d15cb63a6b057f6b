import { animation, box, circle, fill, group, line, moving } from '@component-factory/base/lottie';
import type { Colors } from './shapes.ts';

const FRAMES = 180;

const bank = (color: string) => [
  group({}, line([-11, -4], [0, -11], [11, -4]), fill(color)),
  group({}, box(3, 9, 1, [-7, 2]), box(3, 9, 1, [0, 2]), box(3, 9, 1, [7, 2]), box(22, 3, 1, [0, 9]), fill(color)),
];

/** Banks in a row, each of which comes forward once. The ground shows between them. */
export const createBankLogos = (colors: Colors, ground: string) => {
  const paints = [colors.cool, colors.brand, colors.warm, colors.ink];
  return animation(
    { width: 176, height: 56, frames: FRAMES },
    ...paints.map((color, index) => {
      const x = (index - 1.5) * 35;
      const start = (index * FRAMES) / paints.length; // half-way all stand in line: that is the picture with reduced motion
      const rise = moving({ 0: [x, 2], [start + 1]: [x, 2], [start + 22]: [x, -4], [start + 44]: [x, 2], [FRAMES]: [x, 2] });
      return group({ at: rise }, ...bank(colors.white), group({}, circle(40), fill(color)), group({}, circle(45), fill(ground)));
    }),
  );
};
