import { box, circle, fill, group, line, moving, stroke } from '@component-factory/base/lottie';
import { range } from 'es-toolkit';

type Point = [x: number, y: number];

/** The colours in which a brand's pictures are drawn. */
export interface Colors {
  brand: string;
  deep: string;
  light: string;
  gold: string;
  warm: string;
  white: string;
}

export const aurelle: Colors = {
  brand: '#D1005D',
  deep: '#8C0F4B',
  light: '#FBE5EF',
  gold: '#F3D957',
  warm: '#FB7051',
  white: '#FFFFFF',
};

export const solenne: Colors = {
  brand: '#00797E',
  deep: '#0B4F5A',
  light: '#E0F0F0',
  gold: '#F2B544',
  warm: '#E0684B',
  white: '#FFFFFF',
};

/** Grows from nothing, a little too far first. */
export const popIn = (from: number) => moving({ 0: [0, 0], [from + 1]: [0, 0], [from + 16]: [108, 108], [from + 24]: [100, 100] });

const arc = (radius: number, start: number, end: number): Point[] =>
  range(0, 25).map((step) => {
    const angle = ((start + ((end - start) * step) / 24) * Math.PI) / 180;
    return [radius * Math.cos(angle), radius * Math.sin(angle)];
  });

export const coin = ({ gold, warm }: Colors) => [
  group({}, box(5, 18, 2), fill(warm)),
  group({}, circle(34), stroke(warm, 3)),
  group({}, circle(40), fill(gold)),
];

/** Its slot is 60 above its middle. */
export const moneyBox = ({ brand, deep, white }: Colors) => [
  group({}, box(64, 8, 4, [0, -52]), fill(deep)),
  group({}, circle(46, [0, 8]), stroke(white, 5)),
  group({}, circle(12, [0, 8]), fill(white)),
  group({}, box(22, 14, 5, [-46, 66]), box(22, 14, 5, [46, 66]), fill(deep)),
  group({}, box(156, 124, 26), fill(brand)),
];

export const house = ({ brand, warm, gold, white, deep }: Colors) => [
  group({}, line([-74, -18], [0, -78], [74, -18]), fill(brand)),
  group({}, box(26, 44, 4, [-22, 32]), fill(deep)),
  group({}, box(28, 28, 4, [24, 16]), fill(gold)),
  group({}, box(112, 76, 6, [0, 16]), fill(white)),
  group({}, box(16, 40, 3, [42, -54]), fill(warm)),
];

export const umbrella = ({ warm, gold, deep }: Colors) => [
  group({}, line(...arc(32, 180, 360)), fill(gold)),
  group({}, line(...arc(96, 180, 360)), fill(warm)),
  group({}, line([0, -100], [0, 84]), stroke(deep, 7)),
];

const SCRAPS = 36;

interface Fall {
  /** The first and the last frame. */
  from: number;
  to: number;
  width: number;
  height: number;
}

/** Scraps of paper that fall and turn, one after the other. */
export const confetti = (colors: Colors, { from, to, width, height }: Fall) => {
  const paints = [colors.brand, colors.gold, colors.warm, colors.deep];
  const duration = (to - from) / 2;
  return range(SCRAPS).map((index) => {
    const x = ((index * 89) % width) - width / 2;
    const start = from + duration * (((index * 13) % SCRAPS) / SCRAPS);
    const end = start + duration;
    return group(
      {
        at: moving({ [start]: [x, -height / 2 - 16], [end]: [x + ((index * 31) % 60) - 30, height / 2 + 16] }, 'linear'),
        rotation: moving({ [start]: 0, [end]: 200 + 60 * (index % 6) }, 'linear'),
      },
      box(9, 15, 2),
      fill(paints[index % paints.length] ?? colors.brand),
    );
  });
};
