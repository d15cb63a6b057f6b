/*
 * Draws the design system's animations in code, from groups of shapes with key frames, in colours
 * that the caller gives. createAnimations runs the builders for one brand and returns the results
 * under flat names; generateLottieAnimationTheme then sorts those into the nested form that a
 * theme holds. The open and close versions of a control come from one builder with its key frames
 * mirrored. The spinner loops without a jump because its 468 degrees of rotation and the 70
 * percent, or 252 degrees, by which its arc moves on add up to two full turns.
 */
import { animation, box, circle, fill, group, line, moving, stroke, trim } from '#lottie/index.ts';
import type { AnimationSource, LottieAnimations } from '../types.ts';

/**
 * The canvas of the spinner, the tick and both controls; the dots and the lens set their own.
 */
const SQUARE = { width: 64, height: 64 };

/** An arc that grows and shrinks while it runs round; its end meets its start. */
export const spinner = (color: string): AnimationSource =>
  animation(
    { ...SQUARE, frames: 90 },
    group(
      { rotation: moving({ 0: 0, 90: 468 }, 'linear') },
      circle(52),
      trim(moving({ 0: 0, 45: 0, 90: 70 }), moving({ 0: 5, 45: 75, 90: 75 })),
      stroke(color, 6),
    ),
    group({}, circle(52), stroke(color, 6, 15)),
  );

/**
 * The trim's start stays at 0 and its end follows `drawn`, so the tick appears along its path,
 * from the short arm on the left to the long one on the right.
 */
const tick = (color: string, width: number, drawn: ReturnType<typeof moving>) =>
  group({}, line([-15, 1], [-5, 11], [15, -10]), trim(0, drawn), stroke(color, width));

/**
 * The tick is complete at frame 24 and stands still for the second half.
 */
const checkMark = (color: string): AnimationSource => animation({ ...SQUARE, frames: 48 }, tick(color, 7, moving({ 0: 0, 24: 100 })));

/**
 * The radio button draws with the outline and chosen colours; the mark is for the checkbox's tick.
 */
type ControlColors = { outline: string; chosen: string; mark: string };
/**
 * The frame of the last key. Frames count from 0, so the controls' animations are one frame longer
 * to hold it.
 */
const CHANGE = 18;
/** From one value to the other, after a delay; or back when the control closes. */
const change = (opens: boolean, from: number | number[], to: number | number[], delay = 0) =>
  moving(opens ? { 0: from, [delay]: from, [CHANGE]: to } : { 0: to, [CHANGE - delay]: from, [CHANGE]: from });

/**
 * The tick waits until the fill is half way: with a delay of 9 it is drawn from frame 9 to 18 on
 * opening and withdrawn from 0 to 9 on closing. The groups go from front to back, so the tick has
 * to come before the fill.
 */
const checkboxChange = ({ outline, chosen, mark }: ControlColors, opens: boolean): AnimationSource =>
  animation(
    { ...SQUARE, frames: CHANGE + 1 },
    tick(mark, 6, change(opens, 0, 100, CHANGE / 2)),
    group({ scale: change(opens, [0, 0], [100, 100]) }, box(48, 48, 10), fill(chosen)),
    group({}, box(46, 46, 9), stroke(outline, 3)),
  );

/**
 * The dot grows from its centre while the chosen ring fades in over the outline, which itself does
 * not change.
 */
const radioChange = ({ outline, chosen }: ControlColors, opens: boolean): AnimationSource =>
  animation(
    { ...SQUARE, frames: CHANGE + 1 },
    group({ scale: change(opens, [0, 0], [100, 100]) }, circle(26), fill(chosen)),
    group({ opacity: change(opens, 0, 100) }, circle(46), stroke(chosen, 4)),
    group({}, circle(46), stroke(outline, 3)),
  );

/** Three dots that rise one after the other. */
export const typingDots = (color: string): AnimationSource => {
  // With a delay of 20 a dot leaves at frame 21, is highest at 33 and is back at 45. The pose at
  // frame 72 equals the one at 0, which closes the loop, so delay + 25 has to stay below 72. The +
  // 1 keeps the second key apart from frame 0 when there is no delay.
  const dot = (x: number, delay: number) =>
    group(
      {
        at: moving({ 0: [x, 3], [delay + 1]: [x, 3], [delay + 13]: [x, -5], [delay + 25]: [x, 3], 72: [x, 3] }),
        opacity: moving({ 0: 40, [delay + 1]: 40, [delay + 13]: 100, [delay + 25]: 40, 72: 40 }),
      },
      circle(10),
      fill(color),
    );
  // The length has to match the dots' last key, 72.
  return animation({ width: 64, height: 32, frames: 72 }, dot(-18, 0), dot(0, 10), dot(18, 20));
};

/** A sheet without entries, and a lens that looks for them. */
const searchingLens = (color: { paper: string; ink: string; accent: string }): AnimationSource =>
  animation(
    { width: 200, height: 200, frames: 180 },
    group(
      { at: moving({ 0: [22, 22], 60: [-14, 2], 120: [18, -22], 180: [22, 22] }) },
      group({}, circle(48), stroke(color.accent, 7)),
      group({}, line([19, 19], [38, 38]), stroke(color.accent, 10)),
      group({}, circle(48), fill(color.paper, 70)),
    ),
    group({}, box(52, 8, 4, [-14, -38]), fill(color.accent, 60)),
    group({}, box(80, 6, 3, [0, -16]), box(80, 6, 3, [0, 2]), box(80, 6, 3, [0, 20]), box(48, 6, 3, [-16, 38]), fill(color.ink, 25)),
    group({}, box(116, 136, 14), fill(color.paper)),
    group({}, box(116, 136, 14), stroke(color.ink, 3, 30)),
    group({}, circle(184), fill(color.accent, 8)),
  );

type ControlName = `${'Checkbox' | 'Radio'}${'Light' | 'Dark'}${'Open' | 'Close'}`;
/**
 * As the key of a Record, this makes the compiler reject a set of animations that lacks a name or
 * misspells one.
 */
type AnimationName =
  | 'LoaderNeutral'
  | 'LoaderBrand'
  | 'EmptyState'
  | `Button${'Check' | 'CheckGrey' | 'Loading' | 'LoadingGrey' | 'LoadingMagenta'}`
  | ControlName;

/** The animations that both brands play, in a brand's colours. */
export const createAnimations = (color: {
  brand: string;
  grey: string;
  ink: string;
  white: string;
}): Record<AnimationName, AnimationSource> => {
  // Light and dark name the surface under the control. On a dark one the outline and the fill are
  // both white, so the tick takes the ink colour to stand out.
  const onLight = { outline: color.grey, chosen: color.brand, mark: color.white };
  const onDark = { outline: color.white, chosen: color.white, mark: color.ink };
  return {
    LoaderNeutral: spinner(color.grey),
    LoaderBrand: spinner(color.brand),
    EmptyState: searchingLens({ paper: color.white, ink: color.ink, accent: color.brand }),
    ButtonCheck: checkMark(color.white),
    ButtonCheckGrey: checkMark(color.grey),
    ButtonLoading: spinner(color.white),
    ButtonLoadingGrey: spinner(color.grey),
    ButtonLoadingMagenta: spinner(color.brand),
    CheckboxLightOpen: checkboxChange(onLight, true),
    CheckboxLightClose: checkboxChange(onLight, false),
    CheckboxDarkOpen: checkboxChange(onDark, true),
    CheckboxDarkClose: checkboxChange(onDark, false),
    RadioLightOpen: radioChange(onLight, true),
    RadioLightClose: radioChange(onLight, false),
    RadioDarkOpen: radioChange(onDark, true),
    RadioDarkClose: radioChange(onDark, false),
  };
};

/**
 * Open becomes checked and Close unchecked: each state holds the animation that leads into it. The
 * default loader is an argument of its own and need not be one of the named animations.
 */
export const generateLottieAnimationTheme = (from: Record<AnimationName, AnimationSource>, loader: AnimationSource): LottieAnimations => ({
  loader: { neutral: from.LoaderNeutral, brand: from.LoaderBrand, default: loader },
  emptyState: from.EmptyState,
  button: {
    check: from.ButtonCheck,
    checkGrey: from.ButtonCheckGrey,
    loading: from.ButtonLoading,
    loadingGrey: from.ButtonLoadingGrey,
    loadingMagenta: from.ButtonLoadingMagenta,
  },
  checkbox: {
    light: { checked: from.CheckboxLightOpen, unchecked: from.CheckboxLightClose },
    dark: { checked: from.CheckboxDarkOpen, unchecked: from.CheckboxDarkClose },
  },
  radioButton: {
    light: { checked: from.RadioLightOpen, unchecked: from.RadioLightClose },
    dark: { checked: from.RadioDarkOpen, unchecked: from.RadioDarkClose },
  },
});
