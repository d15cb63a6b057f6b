/*
 * Runs the life of the one toast: it announces it, counts down its time, lets a finger hold it and
 * takes it off the screen. Visibility starts and ends the countdown, and the motion hook keeps the
 * toast drawn until it has slid out. A long press holds countdown, ring and motion together. The
 * end of the time and a swipe both lead to `hide`, except that an `onEnd` of the caller's replaces
 * it in the first case.
 */
import { Box, Gesture, useAnnouncement, withTheme, type WithTheme } from '@component-factory/base';
import { compact } from 'es-toolkit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CircularProgressBarHandle } from '#circular-progress-bar/index.ts';
import { type Countdown, startCountdown } from './startCountdown.ts';
import { ToastCard } from './ToastCard.tsx';
import { ToastConstants } from './ToastConstants.ts';
import type { ToastContextValue } from './types.ts';
import { useToastMotion } from './useToastMotion.ts';

type ToastHostProps = Pick<ToastContextValue, 'toast' | 'hide'>;

const ToastHost = ({ toast: { visibility, props }, hide, theme }: ToastHostProps & { theme: WithTheme<'toast'> }) => {
  const { dismissTimer = 0, events, onHide, zIndex = ToastConstants.Z_INDEX, placement, offset, ...card } = props;
  const duration = dismissTimer > 0 ? dismissTimer : theme.toast.animations.dismissTimer;
  const isVisible = visibility === 'visible';
  useAnnouncement(isVisible ? compact([card.title, card.description]).join('. ') : undefined);
  const [isHeld, setHeld] = useState(false);
  const countdown = useRef<Countdown>(undefined);
  const ring = useRef<CircularProgressBarHandle>(null);

  // As an effect event it reads the properties of the toast shown when the time is up, which may
  // not be the one that started the countdown.
  const end = useEffectEvent(() => (events?.onEnd ?? hide)());
  const begin = useEffectEvent(() => {
    ring.current?.start(); // when it is still there from the toast before
    return startCountdown(duration, () => end());
  });
  // Depends on visibility alone: a toast that replaces a visible one goes on with the time that is
  // left, and a new `dismissTimer` doesn't restart it.
  useEffect(() => {
    if (!isVisible) return undefined;
    const started = begin();
    countdown.current = started;
    return () => {
      started.pause();
      countdown.current = undefined; // a finger that still holds the toast resumes nothing
      setHeld(false);
    };
  }, [isVisible]);

  // Either target may be absent: the countdown once the toast is leaving, the ring when there is
  // no progress bar.
  const control = (name: 'pause' | 'resume') => {
    setHeld(name === 'pause');
    countdown.current?.[name]();
    ring.current?.[name]();
  };
  const motion = useToastMotion({
    isVisible,
    isHeld,
    placement,
    offset,
    // Unlike when the time runs out, `onEnd` doesn't replace hiding here; both happen.
    onSwipeAway: () => {
      events?.onEnd?.();
      hide();
    },
    onSwipedAway: onHide,
  });
  // Stays after all the hooks, whose number and order must not change between renders.
  if (!motion.isDrawn) return null;

  const hold = {
    onStart: () => {
      control('pause');
      events?.onPause?.();
    },
    onEnd: () => {
      control('resume');
      events?.onResume?.();
    },
  };
  // While visible, the full-width layer lets touches beside the card through to the screen. While
  // leaving, it takes none, so a second tap can't reach the button.
  return (
    <Box.Animated
      pointerEvents={isVisible ? 'box-none' : 'none'}
      styles={{ position: 'absolute', left: 0, right: 0, justifyContent: 'center', zIndex, ...motion.styles }}
      style={motion.style}
    >
      <Gesture longPress={hold} pan={motion.pan}>
        <ToastCard {...card} dismissTimer={duration} ring={ring} onLayout={motion.onLayout} />
      </Gesture>
    </Box.Animated>
  );
};

/** The one toast that a provider shows. */
export const Toast = withTheme('toast')(ToastHost);
