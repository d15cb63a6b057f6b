/*
 * Lays out the frame and the single bars that a segmented row is built from. The frame speaks to
 * screen readers for the whole row, so a segment stays silent unless it can be pressed. Then it
 * becomes a button named by its place.
 */
import { Box, type SegmentedProgressBarRecord, type SxRecord } from '@component-factory/base';
import type { ReactNode } from 'react';
import { useActionLabels } from '#header-title/index.ts';
import { ProgressBar } from './ProgressBar.tsx';
import type { PlayProps, ProgressBarProps } from './types.ts';

/**
 * `active` counts from zero but is announced from one: 2 of 5 is told as 3, in a range from 0 to
 * 5.
 */
type SegmentsProps = { look: SegmentedProgressBarRecord; count: number; active: number; layout?: SxRecord; children: ReactNode };

/** The row of segments, which a screen reader meets as one bar. */
export const Segments = ({ look, count, active, layout, children }: SegmentsProps) => {
  const { progress: accessibilityLabel } = useActionLabels();
  return (
    <Box
      styles={look.size.container.progressBar}
      sx={layout}
      accessibility={{
        accessibilityRole: 'progressbar',
        accessibilityLabel,
        native: { accessibilityValue: { min: 0, max: count, now: active + 1 } },
      }}
    >
      {children}
    </Box>
  );
};

type SegmentProps = Omit<ProgressBarProps, 'variant' | 'onPress'> &
  Pick<PlayProps, 'variant' | 'onPress'> & { look: SegmentedProgressBarRecord; index: number; isLast: boolean; isFilled: boolean };

const SILENT = { accessibilityRole: 'none', native: { accessible: false } } as const;

/**
 * Later spreads win in both style objects, so the caller's `containerProps` override even the
 * margin dropped from the last segment. `onPress` gets the index from zero, though the spoken
 * label starts at 1.
 */
export const Segment = ({
  look: { size, colors },
  index,
  isLast,
  isFilled,
  variant = 'light',
  containerProps,
  contentProps,
  onPress,
  ...props
}: SegmentProps) => (
  <ProgressBar
    {...props}
    accessibility={onPress ? { accessibilityRole: 'button', accessibilityLabel: String(index + 1) } : SILENT}
    onPress={onPress && (() => onPress(index))}
    containerProps={{ ...colors.progressBarOverlay[variant], ...size.progressBar, ...(isLast && { marginRight: 0 }), ...containerProps }}
    contentProps={{ ...colors.progressBar[variant], ...size.progressBarOverlay[isFilled ? 'filled' : 'active'], ...contentProps }}
  />
);
