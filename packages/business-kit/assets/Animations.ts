import clappingEmoji from './clappingEmoji.json';
import eyesEmoji from './eyesEmoji.json';
import fingerEmoji from './fingerEmoji.json';
import { animation, box, circle, fill, group, line, moving, stroke, trim } from '@component-factory/base/lottie';

const INK = '#2E3641';
const BRAND = '#D1005D';
const LINES = '#BDC3CD';

/** A page that a finger pushes up. */
const createPdfWalkthrough = () => {
  const frames = 97.68;
  const push = moving({ 0: [6, 22], 20: [6, 22], 60: [6, -4], 97: [6, 22] });
  const text = [-18, -9, 0, 9, 18].map((y) => box(26, 3, 1.5, [0, y]));
  return {
    ...animation(
      { width: 70, height: 70, frames },
      group({ at: push }, circle(14), fill(BRAND, 90)),
      group({ at: moving({ 0: [0, 0], 20: [0, 0], 60: [0, -6], 97: [0, 0] }) }, ...text, fill(LINES)),
      group({}, box(40, 56, 4), fill('#FFFFFF')),
    ),
    fr: 30,
  };
};

/** A page whose lines are read one after the other. */
const createDocumentAnimation = () => {
  const rows = [-16, -4, 8];
  const read = (y: number, index: number) =>
    group(
      {},
      line([-14, y], [14, y]),
      trim(0, moving({ 0: 0, [20 + 30 * index]: 0, [45 + 30 * index]: 100, 170: 100, 180: 0 })),
      stroke(BRAND, 3),
    );
  return animation(
    { width: 200, height: 70, frames: 180 },
    ...rows.map(read),
    ...rows.map((y) => group({}, line([-14, y], [14, y]), stroke(LINES, 3))),
    group({}, box(44, 60, 5), fill('#FFFFFF'), stroke(INK, 2)),
  );
};

/** A wand that a star leaves. */
const createWizardIcon = () => {
  const star = (x: number, y: number, from: number) =>
    group(
      { at: [x, y], scale: moving({ 0: [0, 0], [from]: [0, 0], [from + 20]: [100, 100], 90: [100, 100] }) },
      line([0, -5], [0, 5]),
      line([-5, 0], [5, 0]),
      stroke(BRAND, 2),
    );
  return animation(
    { width: 40, height: 40, frames: 90 },
    star(10, -10, 20),
    star(12, 4, 35),
    star(-2, -13, 50),
    group({ rotation: moving({ 0: -20, 20: 10, 40: 0, 90: 0 }) }, line([-12, 12], [3, -3]), stroke(INK, 4)),
  );
};

/** The kit's own animations. */
export const Animations = {
  ClappingEmoji: clappingEmoji,
  DocumentAnimation: createDocumentAnimation(),
  EyesEmoji: eyesEmoji,
  FingerEmoji: fingerEmoji,
  PdfWalkthrough: createPdfWalkthrough(),
  WizardIcon: createWizardIcon(),
};
