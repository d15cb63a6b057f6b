/*
 * Lays out a toast without timing or motion: icon and texts share a row, and the action follows
 * when there is one. `Toast` places this card on the screen and passes in the handle of the ring
 * and a layout callback, but it can also be drawn by itself. The theme reaches the three parts as
 * a property, so they don't look it up themselves.
 */
import { Box, withTheme, type WithTheme } from '@component-factory/base';
import type { Ref } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { CircularProgressBarHandle } from '#circular-progress-bar/index.ts';
import { EndContent } from './EndContent.tsx';
import { MiddleContent } from './MiddleContent.tsx';
import { StartContent } from './StartContent.tsx';
import type { ToastProps } from './types.ts';

export type ToastCardProps = Pick<
  ToastProps,
  'title' | 'description' | 'bottomContent' | 'feedbackStatus' | 'progressBar' | 'dismissTimer' | 'containerStyles' | 'actionButtonProps'
> & { ring?: Ref<CircularProgressBarHandle>; onLayout?: (event: LayoutChangeEvent) => void };

/**
 * The default of `dismissTimer` applies only when it is undefined, so a 0 would reach the ring as
 * it is; `Toast` has replaced such values before. The caller's `containerStyles` go in through
 * `native`, over the styles of the card. The live region speaks on Android only, which is why
 * `Toast` makes an announcement too.
 */
const Card = ({
  theme: { toast },
  title,
  description,
  bottomContent,
  feedbackStatus,
  progressBar,
  dismissTimer = toast.animations.dismissTimer,
  containerStyles,
  actionButtonProps,
  ring,
  onLayout,
}: ToastCardProps & { theme: WithTheme<'toast'> }) => (
  <Box
    sx={toast.container.sx}
    styles={{ alignItems: 'center', flexShrink: 1, flexWrap: 'wrap', rowGap: 8 }}
    native={{ styles: containerStyles, accessibilityLiveRegion: 'polite' }}
    accessibility={{ accessibilityRole: 'alert' }}
    onLayout={onLayout}
  >
    <Box styles={{ alignItems: 'center', flexShrink: 1 }}>
      <StartContent theme={toast} feedbackStatus={feedbackStatus} progressBar={progressBar} duration={dismissTimer} ring={ring} />
      <MiddleContent theme={toast} title={title} description={description} bottomContent={bottomContent} />
    </Box>
    {actionButtonProps && <EndContent theme={toast} action={actionButtonProps} />}
  </Box>
);

/** The toast's card alone. Its button stands below a text that needs the whole line. */
export const ToastCard = withTheme('toast')(Card);
