import { animation, box, circle, fill, group } from '@component-factory/base/lottie';
import { budgetBar, budgetRing, coin, type Colors, doneMark, goAndReturn } from './shapes.ts';

/** A ring that fills, between the bars of four categories; it stops in time. */
export const createModrawerBudgets = (colors: Colors) => {
  const frames = 240;
  const bars = [
    { at: [-84, -14], color: colors.gold, share: 80 },
    { at: [-84, 14], color: colors.warm, share: 45 },
    { at: [84, -14], color: colors.cool, share: 60 },
    { at: [84, 14], color: colors.brand, share: 35 },
  ];
  return animation(
    { width: 250, height: 100, frames },
    group({ at: [27, 27], scale: goAndReturn([0, 0], [100, 100], { from: 80, frames }, 18) }, ...doneMark(colors)),
    group({}, ...coin(colors)),
    ...budgetRing(colors, { diameter: 76, share: 72 }, { from: 10, frames }),
    ...bars.map(({ at, color, share }, index) =>
      group({ at }, ...budgetBar(colors.light, color, { width: 56, share }, { from: 20 + 10 * index, frames })),
    ),
  );
};

/** A sheet with the whole budget and three of its categories, which fill one after the other. */
export const createOnboardingBudgets = (colors: Colors) => {
  const frames = 300;
  const rows = [
    { color: colors.gold, share: 85 },
    { color: colors.warm, share: 50 },
    { color: colors.cool, share: 65 },
  ];
  return animation(
    { width: 350, height: 250, frames },
    group({ at: [80, -86], scale: goAndReturn([0, 0], [130, 130], { from: 150, frames }, 18) }, ...doneMark(colors)),
    group({ at: [0, -42] }, ...coin(colors), ...budgetRing(colors, { diameter: 80, share: 72 }, { from: 15, frames })),
    ...rows.map(({ color, share }, index) =>
      group(
        { at: [0, 28 + 24 * index] },
        group({ at: [-58, 0] }, circle(14), fill(color)),
        group({ at: [14, 0] }, ...budgetBar(colors.light, color, { width: 104, share }, { from: 60 + 20 * index, frames })),
      ),
    ),
    group({}, box(160, 196, 18), fill(colors.white)),
    group({ at: [0, 4] }, box(164, 200, 20), fill(colors.ink, 8)),
    group({}, circle(236), fill(colors.light)),
  );
};
