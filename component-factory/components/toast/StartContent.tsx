/*
 * Draws the status icon of a toast and, on request, a progress ring centred on it. The look is put
 * together from the theme's general icon and that of the status; the ring's handle goes out
 * through `ring`, so that the owner of the countdown can hold both together.
 */
import { Box, type ToastRecord, useElementSize } from '@component-factory/base';
import type { Ref } from 'react';
import { CircularProgressBar, type CircularProgressBarHandle } from '#circular-progress-bar/index.ts';
import { ComposedElement } from '#composed-element/index.ts';
import type { ToastProps } from './types.ts';

type StartContentProps = Pick<ToastProps, 'feedbackStatus' | 'progressBar'> & {
  theme: ToastRecord;
  /** Milliseconds. */
  duration: number;
  ring?: Ref<CircularProgressBarHandle>;
};

const FULL = { start: 0, end: 100 };

/** The icon of the toast's status, in a ring that fills while its time goes by. */
export const StartContent = ({ theme, feedbackStatus = 'neutral', progressBar = false, duration, ring }: StartContentProps) => {
  const { startContent, feedbackStatus: statuses } = theme;
  const { container, circularProgressBar } = startContent;
  // Later entries win, so a status may replace even the size, which the inset below then follows.
  const icon = { size: startContent.size, ...startContent.icon, ...statuses[feedbackStatus].icon };
  // Negative when the ring is larger than the icon: a container of 24 and a ring of 32 give -4, so
  // the ring stands out by 4 on each side.
  const inset = (useElementSize(icon.size).container - circularProgressBar.size) / 2;
  return (
    <Box sx={progressBar ? container.progressSx : container.sx}>
      {progressBar && (
        <Box styles={{ position: 'absolute', top: inset, left: inset }}>
          <CircularProgressBar ref={ring} duration={duration} progress={FULL} {...circularProgressBar} />
        </Box>
      )}
      <ComposedElement {...icon} />
    </Box>
  );
};
