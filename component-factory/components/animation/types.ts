import type { AnimatableValue, StyleRecord } from '@component-factory/base';
import type { ReactNode } from 'react';
import type { AnimationEasing } from './toEasing.ts';

export type AnimationTarget = {
  /** A text where the value has a unit, as in "50%". */
  value: AnimatableValue;
  /** Milliseconds. */
  duration?: number;
  delay?: number;
  easing?: AnimationEasing;
};

export type GenericKey = 'opacity' | 'height' | 'width' | 'top';
/** `rotate` counts in degrees. */
export type TransformKey = 'scale' | 'scaleY' | 'rotate' | 'translateX' | 'translateY';
export type Targets<K extends string = GenericKey | TransformKey> = { [key in K]?: AnimationTarget };

export type AnimationProps = {
  generic?: Targets<GenericKey>;
  transform?: Targets<TransformKey>;
  /** The fixed style; what it says of an animated value holds. */
  styles?: StyleRecord;
  native?: { styles?: StyleRecord };
  /** Holds the values where they stand. */
  paused?: boolean;
  /** Called for each value whose run ends; `finished` is false when it didn't get there. */
  onAnimationEnd?: (finished: boolean) => void;
  /** For web pages only. */
  web?: object;
  children?: ReactNode;
};
