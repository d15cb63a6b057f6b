import type { PlainColor } from '@component-factory/base';
import { box, circle, fill, group, line, moving, stroke, trim } from '@component-factory/base/lottie';

/** The colours in which a brand's pictures are drawn. */
export interface Colors {
  brand: PlainColor;
  light: PlainColor;
  gold: PlainColor;
  warm: PlainColor;
  cool: PlainColor;
  ink: PlainColor;
  white: PlainColor;
}

export const aurelle: Colors = {
  brand: '#D1005D',
  light: '#FBE5EF',
  gold: '#F3D957',
  warm: '#FB7051',
  cool: '#859FC1',
  ink: '#2E3641',
  white: '#FFFFFF',
};

export const solenne: Colors = {
  brand: '#00797E',
  light: '#E0F0F0',
  gold: '#F2B544',
  warm: '#E0684B',
  cool: '#3A63A8',
  ink: '#27343C',
  white: '#FFFFFF',
};

interface Run {
  /** The first frame, and the animation's last one. */
  from: number;
  frames: number;
}
const GOING = 30;

/** Goes to a value, stays there, and is back when the animation starts again. */
export const goAndReturn = (rest: number | number[], value: number | number[], { from, frames }: Run, duration = 45) =>
  moving({ 0: rest, [from]: rest, [from + duration]: value, [frames - GOING]: value, [frames]: rest });

/** How much of a budget is spent, as a ring round its middle. */
export const budgetRing = ({ brand, light }: Colors, { diameter, share }: { diameter: number; share: number }, run: Run) => [
  group({}, circle(diameter), trim(0, goAndReturn(0, share, run, 70)), stroke(brand, 9)),
  group({}, circle(diameter), stroke(light, 9)),
];

/** How much of a category's budget is spent, as a bar. */
export const budgetBar = (track: string, color: string, { width, share }: { width: number; share: number }, run: Run) => {
  const bar = () => line([-width / 2, 0], [width / 2, 0]);
  return [group({}, bar(), trim(0, goAndReturn(0, share, run)), stroke(color, 7)), group({}, bar(), stroke(track, 7))];
};

const euro = (color: string) => [
  group({}, line([-11, -2.5], [2, -2.5]), line([-11, 2.5], [2, 2.5]), stroke(color, 2.5)),
  group({ rotation: 135 }, circle(17), trim(0, 75), stroke(color, 3)),
];

export const coin = ({ gold, ink }: Colors) => [...euro(ink), group({}, circle(36), fill(gold))];

/** A mark that says that all is well. */
export const doneMark = ({ brand, white }: Colors) => [
  group({}, line([-6, 0], [-2, 4], [6, -4]), stroke(white, 3)),
  group({}, circle(26), fill(brand)),
  group({}, circle(32), fill(white)),
];

/** A receipt, 46 wide and 58 high. */
export const receipt = ({ brand, white, ink }: Colors) => [
  group({}, box(16, 4, 2, [-9, -17]), fill(brand)),
  group({}, box(34, 3, 1.5, [0, -7]), box(34, 3, 1.5, [0, 1]), box(20, 3, 1.5, [-7, 9]), fill(ink, 25)),
  group(
    {},
    line([-23, -29], [23, -29], [23, 29], [15.3, 23], [7.7, 29], [0, 23], [-7.7, 29], [-15.3, 23], [-23, 29], [-23, -29]),
    fill(white),
    stroke(ink, 2, 30),
  ),
];

export const lens = ({ brand, white }: Colors) => [
  group({}, circle(24), stroke(brand, 4)),
  group({}, line([10, 10], [19, 19]), stroke(brand, 6)),
  group({}, circle(24), fill(white, 70)),
];
