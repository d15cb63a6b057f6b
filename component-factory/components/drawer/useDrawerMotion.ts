/*
 * Turns the wish for a visible drawer of some size into a spring on reach and a fade on veil. A
 * change of visible or size leads to move or hide, and hide itself goes through move; when the
 * spring rests, arrive reports open or closed. isShown outlasts visible until the way out is done.
 */
import { useHandler, useSpringAction, useSpringValue } from '@component-factory/base';
import { clamp } from 'es-toolkit';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { useReducedMotion } from 'react-native-reanimated';
import type { DrawerMove, DrawerStatus } from './DrawerFrame.ts';
import { hideSpringConfig, LEAVING_SPEED, SPRING_CONFIG } from './reach.ts';

type Wish = { visible: boolean; size: number; onStatusChange?: (status: DrawerStatus) => void };

const FADE = { duration: 280, essential: true };

/** Brings a drawer as far into the screen as its owner wants it, and away. With reduced motion it fades in its place. */
export const useDrawerMotion = ({ visible, size, onStatusChange }: Wish) => {
  const [wasVisible, setWasVisible] = useState(false);
  const [isShown, setIsShown] = useState(false);
  // Set while rendering, so the drawer is there in the same pass; wasVisible keeps this from
  // repeating.
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setIsShown(true); // until it has gone
  }
  const [isLeaving, setIsLeaving] = useState(false);
  const isStill = useReducedMotion();
  const reach = useSpringValue(0);
  const veil = useSpringAction({ config: FADE, configMode: 'timeBased' });
  const fastest = useRef(LEAVING_SPEED.lowest);

  const arrive = (to: number) => {
    if (to <= 0) {
      fastest.current = LEAVING_SPEED.lowest;
      setIsShown(false);
    }
    onStatusChange?.(to > 0 ? 'open' : 'closed');
  };
  const move = useHandler(({ to: wanted, status, config = SPRING_CONFIG }: DrawerMove) => {
    const to = visible ? Math.max(0, wanted) : 0; // it may have been closed under the finger
    setIsLeaving(to === 0);
    onStatusChange?.(status);
    const run = () => void reach.start({ to, config, immediate: isStill, onRest: () => arrive(to) });
    const fade = veil.start(to > 0 ? 1 : 0);
    // Without motion the spring jumps, so the fade out must finish before reach drops to 0. A fade
    // that was interrupted leaves reach alone.
    if (isStill && to === 0) void fade.then(({ finished }) => finished && run());
    else run();
  });
  const hide = useHandler(() => {
    // A fastest drag of 5 leaves at 3, one of 0.4 at 1.5.
    const speed = clamp(fastest.current, LEAVING_SPEED.lowest, LEAVING_SPEED.highest);
    // A drag that already sent the drawer away is not started again when visible turns false.
    if (isShown && !isLeaving) move({ to: 0, status: 'collapsing', config: hideSpringConfig(speed) });
  });
  const follow = useHandler((speed: number) => {
    fastest.current = Math.max(fastest.current, speed);
    onStatusChange?.('adjusting');
  });

  const obey = useEffectEvent(() => {
    if (!visible) hide();
    else if (size > 0) move({ to: size, status: 'expanding' });
  });
  useEffect(() => obey(), [visible, size]);

  const frame = useMemo(() => ({ reach, move, follow }), [reach, move, follow]);
  return { frame, veil, hide, isShown, isLeaving, isStill };
};
