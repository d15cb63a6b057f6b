/*
 * Draws a row of bars whose steps either play by themselves or are made of parts, and hands the
 * themed look to whichever of two components fits `mode`.
 */
import { withTheme, type WithTheme } from '@component-factory/base';
import { PlaySegments } from './PlaySegments.tsx';
import { SubStepSegments } from './SubStepSegments.tsx';
import type { SegmentedProgressBarProps } from './types.ts';

const SegmentedBar = ({ theme, ...props }: SegmentedProgressBarProps & { theme: WithTheme<'segmentedProgressBar'> }) => {
  const look = theme.segmentedProgressBar;
  if (props.mode === 'play') return <PlaySegments {...props} look={look} />;
  return <SubStepSegments {...props} look={look} />;
};

/** A row of progress bars, one for each step. */
export const SegmentedProgressBar = withTheme('segmentedProgressBar')(SegmentedBar);
