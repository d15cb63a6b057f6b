import { animation, box, circle, fill, group, line, moving, stroke, trim } from '@component-factory/base/lottie';
import { type Colors, confetti } from './shapes.ts';

/** A dot draws a ring, rests, and leaves. */
export const createGraph = ({ brand, gold, white }: Colors) =>
  animation(
    { width: 88, height: 88, frames: 600 },
    group(
      {
        rotation: moving({ 0: 0, 120: 270 }),
        scale: moving({ 0: [100, 100], 540: [100, 100], 600: [0, 0] }),
      },
      group({}, circle(14, [0, -30]), fill(white)),
    ),
    group({}, circle(60), trim(0, moving({ 0: 0, 120: 75 })), stroke(white, 5)),
    group({}, circle(60), stroke(white, 5, 30)),
    group({}, circle(30), fill(gold)),
    group({}, circle(88), fill(brand)),
  );

/** A disc with a mark that beats twice, and drops away. */
export const createSplash = ({ brand, white }: Colors) =>
  animation(
    { width: 375, height: 318, frames: 120 },
    group(
      {
        at: moving({ 0: [0, 0], 98: [0, 0], 120: [0, 190] }),
        scale: moving({
          0: [0, 0],
          16: [100, 100],
          44: [100, 100],
          52: [116, 116],
          60: [100, 100],
          72: [116, 116],
          80: [100, 100],
          120: [0, 0],
        }),
      },
      group({}, line([-22, 2], [-7, 17], [23, -15]), trim(0, moving({ 0: 0, 14: 0, 36: 100 })), stroke(white, 9)),
      group({}, circle(96), fill(brand)),
    ),
  );

export const createConfetti = (colors: Colors) =>
  animation({ width: 375, height: 812, frames: 240 }, ...confetti(colors, { from: 0, to: 240, width: 375, height: 812 }));

/** A page whose lines move up. */
export const createScrollDocument = ({ brand, light, white }: Colors) =>
  animation(
    { width: 120, height: 120, frames: 120 },
    group({ at: moving({ 0: [0, 18], 60: [0, -18], 120: [0, 18] }) }, box(10, 26, 5, [34, 0]), fill(brand)),
    group(
      { at: moving({ 0: [-8, 8], 60: [-8, -8], 120: [-8, 8] }) },
      ...[-24, -8, 8, 24].map((y) => group({}, box(y === 24 ? 26 : 44, 6, 3, [y === 24 ? -9 : 0, y]), fill(brand, 35))),
    ),
    group({}, box(88, 108, 10), fill(white)),
    group({}, box(92, 112, 12), fill(light)),
  );
