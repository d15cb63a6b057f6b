import type { CircularProgressBarRecord, ColorValue } from '@component-factory/base';
import type { ReactNode, Ref } from 'react';

/** Per cent. */
export type Progress = { start?: number; end?: number };

export type CircularProgressBarHandle = {
  /** Runs again to the current end; at once with `immediate`. */
  start: (run?: { progress?: Progress; immediate?: boolean }) => void;
  pause: () => void;
  resume: () => void;
  /** Stops where it stands, without an end to report. */
  stop: () => void;
};

export type CircularProgressBarEvents = {
  onStart?: () => void;
  onPause?: () => void;
  onResume?: () => void;
  /** The run has reached its end by itself. */
  onEnd?: () => void;
};

export type CircularProgressBarProps = {
  progress?: Progress;
  /** Milliseconds. */
  duration?: number;
  size?: number;
  thickness?: number;
  color?: ColorValue;
  /** The track's colour. */
  backgroundColor?: ColorValue;
  lineCap?: CircularProgressBarRecord['default']['lineCap'];
  variant?: keyof CircularProgressBarRecord['variants'];
  events?: CircularProgressBarEvents;
  ref?: Ref<CircularProgressBarHandle>;
  children?: ReactNode;
};
