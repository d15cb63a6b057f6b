import type { BoxProps, ElementSizeKey, ProgressBarRecord, SegmentedProgressBarRecord, SxRecord } from '@component-factory/base';
import type { Ref } from 'react';
import type { LinearGradientProps } from '#linear-gradient/index.ts';

export type ProgressBarHandle = {
  /** Goes on from where it was paused. */
  start: () => void;
  pause: () => void;
  /** Fills again from an empty track. */
  resetAnimation: () => void;
};

type BarLook = {
  /** Fills with a gradient in place of a colour. */
  gradient?: LinearGradientProps;
  containerProps?: SxRecord;
  contentProps?: SxRecord;
};

export type ProgressBarProps = BarLook & {
  /** Per cent; it is held between 0 and 100. */
  progress?: number;
  /** Where an animated bar begins. */
  initialProgress?: number;
  animated?: boolean;
  /** Milliseconds; without them it moves on a spring. */
  animationProgressDuration?: number;
  /** Takes its time although the customer wants less motion, since it shows how time passes. */
  essential?: boolean;
  onChange?: (progress: number) => void;
  /** Told where it came to rest, as in "100%". */
  onAnimationEnd?: (progress: string) => void;
  size?: ElementSizeKey;
  variant?: keyof ProgressBarRecord['variant'];
  /** Its share of a row; with 0 it has the width that it is given. */
  flex?: number;
  onPress?: () => void;
  /** With a role of its own it is no progress bar to a screen reader. */
  accessibility?: BoxProps['accessibility'];
  ref?: Ref<ProgressBarHandle>;
};

export type SegmentedProgressBarHandle = {
  /** Back to the first step, from its beginning. */
  reset: () => void;
};

type SegmentsProps = BarLook & {
  variant?: keyof SegmentedProgressBarRecord['colors']['progressBar'];
  /** Told of the pressed segment. */
  onPress?: (index: number) => void;
  ref?: Ref<SegmentedProgressBarHandle>;
};

export type PlayProps = SegmentsProps & {
  numberOfSteps?: number;
  activeStep?: number;
  playState?: 'running' | 'paused';
  /** Milliseconds of a step. */
  animationProgressDuration?: number;
  /** Per cent; beyond them a step back begins the running step again. */
  thresholdValue?: number;
  /** Asks for another active step. */
  onChange?: (step: number) => void;
  onSegmentedProgressFinish?: () => void;
};

export type SubStepsProps = SegmentsProps & {
  /** The number of parts of each step. */
  steps: readonly number[];
  /** Counted over all steps. */
  activeSubStep?: number;
  activeProgressBarFlex?: number;
  layout?: SxRecord;
  /** Asks for another active part. */
  onChange?: (subStep: number) => void;
};

/** Steps that fill one after the other by themselves, or steps made of parts. */
export type SegmentedProgressBarProps = (PlayProps & { mode: 'play' }) | (SubStepsProps & { mode?: undefined });
