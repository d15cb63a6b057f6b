import { animation, box, circle, fill, group, line, moving, stroke, trim } from '@component-factory/base/lottie';
import { range } from 'es-toolkit';
import { coin, type Colors, moneyBox, popIn } from './shapes.ts';

/** The money box arrives, and coins gather round it. */
export const createWelcome = (colors: Colors) =>
  animation(
    { width: 375, height: 240, frames: 60 },
    group({ at: [0, 24], scale: popIn(0) }, ...moneyBox(colors)),
    ...range(0, 6).map((index) => {
      const side = index % 2 ? 1 : -1;
      const place = [side * (112 + 22 * Math.floor(index / 2)), 62 - 46 * Math.floor(index / 2)];
      const start = 14 + index * 5;
      return group(
        { at: moving({ 0: [0, 0], [start]: [0, 0], [start + 18]: place }), opacity: moving({ 0: 0, [start]: 0, [start + 6]: 100 }) },
        ...coin(colors),
      );
    }),
    group({}, box(375, 4, 2, [0, 98]), fill(colors.light)),
    group({ scale: popIn(0) }, circle(220), fill(colors.light)),
  );

const TRAIL = [
  [-150, 96],
  [-96, 40],
  [-30, 52],
  [26, 2],
  [92, -10],
  [120, -60],
] as const;
const LEG = 40;

/** A paper plane that leaves a trail. */
export const createPaperPlane = ({ brand, deep, light, gold, warm, white }: Colors) => {
  const flight = Object.fromEntries(TRAIL.map((point, index) => [index * LEG, point]));
  const turns = Object.fromEntries(
    TRAIL.slice(1).map(([x, y], index) => {
      const [fromX, fromY] = TRAIL[index] ?? [x, y];
      return [index * LEG + LEG / 2, (Math.atan2(y - fromY, x - fromX) * 180) / Math.PI];
    }),
  );
  return animation(
    { width: 375, height: 320, frames: 245 },
    group(
      { at: moving(flight, 'linear'), rotation: moving(turns) },
      group({}, line([-30, -24], [44, 0], [-16, 0]), fill(warm)),
      group({}, line([-16, 0], [44, 0], [-30, 24]), fill(brand)),
      group({}, line([-16, 0], [-30, 24], [-34, 4]), fill(deep)),
    ),
    group({}, line(...TRAIL), trim(0, moving({ 0: 0, [LEG * (TRAIL.length - 1)]: 100 }, 'linear')), stroke(gold, 4)),
    group({ at: moving({ 0: [-90, -70], 245: [-50, -70] }, 'linear') }, box(96, 26, 13), box(52, 26, 13, [8, -16]), fill(white)),
    group({ at: moving({ 0: [96, 66], 245: [60, 66] }, 'linear') }, box(110, 28, 14), box(60, 28, 14, [-10, -18]), fill(white)),
    group({ scale: popIn(0) }, circle(300), fill(light)),
  );
};
