import { animation, circle, fill, group, line, moving, stroke } from '@component-factory/base/lottie';
import { coin, type Colors, confetti, house, moneyBox, popIn, umbrella } from './shapes.ts';

const WIDTH = 375;
const FRAMES_OF_A_STORY = 60;

type Groups = ReturnType<typeof group>[];

/** Each story has its own frames; the next one begins a frame after it. */
const story = (index: number, draw: (first: number) => Groups) => {
  const first = index && index * FRAMES_OF_A_STORY + 1;
  const last = (index + 1) * FRAMES_OF_A_STORY;
  return group({ opacity: moving({ [Math.max(first - 1, 0)]: 0, [first]: 100, [last]: 100, [last + 1]: 0 }, 'linear') }, ...draw(first));
};

const backdrop = ({ light }: Colors, first: number) => group({ scale: popIn(first) }, circle(300), fill(light));

const fallingCoin = (colors: Colors, start: number) =>
  group(
    {
      at: moving({ 0: [0, -190], [start]: [0, -190], [start + 16]: [0, -8] }),
      opacity: moving({ 0: 0, [start]: 0, [start + 3]: 100, [start + 13]: 100, [start + 16]: 0 }),
    },
    ...coin(colors),
  );

const goal = (colors: Colors) => (first: number) => [
  group({ at: [0, 50], scale: popIn(first) }, ...moneyBox(colors)),
  ...[18, 30, 42].map((delay) => fallingCoin(colors, first + delay)),
  backdrop(colors, first),
];

const drop = ({ brand }: Colors, first: number, x: number, delay: number) =>
  group(
    {
      at: moving({ [first]: [x, -190], [first + delay]: [x, -190], [first + delay + 24]: [x, -100 + Math.abs(x) / 3] }, 'linear'),
      opacity: moving({ [first]: 0, [first + delay]: 0, [first + delay + 4]: 80, [first + delay + 24]: 0 }),
    },
    line([0, 0], [-4, 18]),
    stroke(brand, 4),
  );

const emergencyFund = (colors: Colors) => (first: number) => [
  group(
    { at: moving({ [first]: [0, -190], [first + 26]: [0, -26] }), opacity: moving({ [first]: 0, [first + 12]: 100 }) },
    ...umbrella(colors),
  ),
  group({ at: [0, 82], scale: moving({ [first]: [70, 70], [first + 20]: [62, 62] }) }, ...moneyBox(colors)),
  ...[-70, -34, 0, 34, 70].map((x, index) => drop(colors, first, x, 22 + ((index * 5) % 12))),
  backdrop(colors, first),
];

const dream = (colors: Colors) => (first: number) => [
  ...confetti(colors, { from: first + 8, to: first + 59, width: WIDTH, height: 500 }),
  group({ at: [0, 40], scale: popIn(first + 4) }, ...house(colors)),
  group({ at: moving({ [first]: [74, 60], [first + 34]: [74, -74] }) }, circle(78), fill(colors.gold)),
  backdrop(colors, first),
];

/** A goal, a reserve and a dream that comes true: three pictures, one after the other. */
export const createStories = (colors: Colors, height: number) =>
  animation(
    { width: WIDTH, height, frames: 3 * FRAMES_OF_A_STORY },
    story(0, goal(colors)),
    story(1, emergencyFund(colors)),
    story(2, dream(colors)),
  );
