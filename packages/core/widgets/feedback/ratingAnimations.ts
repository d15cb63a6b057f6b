import { animation, circle, fill, group, moving, stroke, trim } from '@component-factory/base/lottie';
import { once } from 'es-toolkit';

/** The frames of a card at rest, and of one that is chosen. */
export const REST = [0, 10] as const;
export const CHOSEN = [11, 60] as const;

const INK = '#2E3641';
const [, LAST] = REST;

type Face = { color: string; mouth: { at: [number, number]; rotation: number }; sway: number };

const face = ({ color, mouth, sway }: Face) => {
  const scale = moving({ [LAST]: [100, 100], 24: [116, 116], 40: [96, 96], 54: [104, 104], [CHOSEN[1]]: [104, 104] });
  const rotation = moving({ [LAST]: 0, 22: sway, 34: -sway, 46: sway / 2, 56: 0 });
  return animation(
    { width: 64, height: 64, frames: CHOSEN[1] + 2 },
    group(
      { scale, rotation },
      group({}, circle(5, [-9, -7]), circle(5, [9, -7]), fill(INK)),
      group(mouth, circle(26), trim(33, 67), stroke(INK, 3)),
      group({}, circle(52), stroke(INK, 2)),
      group({}, circle(52), fill(color, moving({ [LAST]: 0, 24: 100 }))),
    ),
  );
};

/** The faces on the rating cards. */
export const Animations = {
  getFeedbackBad: once(() => face({ color: '#FB7051', mouth: { at: [0, 23], rotation: 180 }, sway: 8 })),
  getFeedbackGood: once(() => face({ color: '#F3D957', mouth: { at: [0, 1], rotation: 0 }, sway: 0 })),
};
