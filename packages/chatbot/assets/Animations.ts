import { animation, box, circle, fill, group, line, moving, stroke, trim } from '@component-factory/base/lottie';
import { once, range } from 'es-toolkit';

const BRAND = '#00797E';
const INK = '#0B4F5A';
const LIGHT = '#E0F0F0';
const SUN = '#F2B544';

/** The assistant arrives, blinks and waves a hand. */
const createOnboarding = () => {
  const blink = moving({ 0: [100, 100], 70: [100, 100], 76: [100, 10], 82: [100, 100], 150: [100, 100] });
  const wave = moving({ 0: 0, 40: 0, 55: -28, 70: 8, 85: -28, 100: 0, 150: 0 });
  return animation(
    { width: 176, height: 176, frames: 150 },
    group(
      { at: moving({ 0: [0, 60], 30: [0, -4], 40: [0, 0], 150: [0, 0] }), scale: [90, 90] },
      group({ at: [0, -8], scale: blink }, line([-16, -3], [-16, 3]), line([16, -3], [16, 3]), stroke(INK, 8)),
      group({}, line([-10, 12], [0, 16], [10, 12]), stroke(INK, 4)),
      group({}, box(88, 62, 26), fill('#FFFFFF')),
      group({}, circle(10, [0, -52]), fill(SUN)),
      group({}, line([0, -50], [0, -32]), stroke(SUN, 5)),
      group({}, box(108, 80, 34), fill(BRAND)),
      group({ at: [52, 30], rotation: wave }, circle(16, [26, -26]), line([0, 0], [24, -24]), stroke(BRAND, 10)),
      group({}, box(52, 30, 14, [0, 54]), fill(BRAND)),
    ),
    group({}, circle(168), fill(LIGHT)),
  );
};

/** Lines of a conversation that come one after the other. */
const createLoadingHistory = () =>
  animation(
    { width: 120, height: 80, frames: 120 },
    ...range(0, 3).map((row) => {
      const [from, to] = row % 2 ? [40, -16] : [-40, 16];
      const y = -24 + 24 * row;
      const start = row * 20;
      return group(
        {},
        line([from, y], [to, y]),
        trim(0, moving({ 0: 0, [start]: 0, [start + 25]: 100, 100: 100, 119: 0 })),
        stroke(row % 2 ? '#C3CAD4' : '#A5ACB7', 12),
      );
    }),
  );

/** The assistant's own animations, drawn when they are first asked for. */
export const Animations = { getOnboardingQx: once(createOnboarding), getLoadingHistory: once(createLoadingHistory) } as const;
