import { Box, useHandler } from '@component-factory/base';
import { type ReactNode, useRef } from 'react';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useActionLabels } from '#header-title/index.ts';
import { useDrawerFrame } from './DrawerFrame.ts';
import { SPRING_CONFIG } from './reach.ts';
import { type DrawerPosition, SIDES } from './sides.ts';

export type DrawerDrag = {
  /** How far it has been pushed back towards its edge. */
  offset: number;
  /** What is seen of it above its baseline. */
  size: number;
  /** What is left of the screen. */
  distance: number;
  baseline: number;
};
/** Where a released drawer goes: back when absent, nowhere for null, to a size, or what the function does. */
export type DrawerDragOutcome = number | null | undefined | void | (() => void);

type HandleRowProps = {
  position: DrawerPosition;
  minHeight: number;
  /** Where the drawer rests. */
  rest: number;
  /** How far it can be pulled. */
  most: number;
  lift: number;
  screen: number;
  onDrag?: (drag: DrawerDrag) => DrawerDragOutcome;
  onPress?: () => void;
  children?: ReactNode;
};

const HIT_SLOP = 10;
const VELOCITY = { translationX: 'velocityX', translationY: 'velocityY' } as const;

/** What the drawer is pulled by. It follows the finger on the UI thread; where it goes afterwards is the owner's answer. */
export const HandleRow = ({ position, minHeight, rest, most, lift, screen, onDrag, onPress, children }: HandleRowProps) => {
  const { reach, move, follow } = useDrawerFrame();
  const { source } = reach;
  const { axis, inwards } = SIDES[position];
  const way = axis === 'translateX' ? 'translationX' : 'translationY';
  const label = useActionLabels().close;
  const start = useSharedValue(0);
  const isDragged = useRef(false);

  const touch = useHandler(() => {
    isDragged.current = false;
  });
  const ask = useHandler((reached: number, velocity: number) => {
    isDragged.current = true;
    follow(Math.abs(velocity));
    return onDrag?.({ offset: rest - reached, size: reached - lift, distance: screen - reached, baseline: lift });
  });
  const release = useHandler((reached: number, velocity: number) => {
    const outcome = ask(reached, velocity);
    if (outcome === null) return;
    if (typeof outcome === 'function') outcome();
    else move({ to: outcome ?? rest, status: outcome === 0 ? 'collapsing' : 'adjusting', config: { ...SPRING_CONFIG, velocity } });
  });

  const pan = usePanGesture({
    testID: 'drawer-handle',
    enabled: onDrag !== undefined,
    hitSlop: HIT_SLOP,
    onBegin: () => {
      'worklet';
      scheduleOnRN(touch);
    },
    onActivate: (event) => {
      'worklet';
      start.set(Number(source.get()) - inwards * event[way]); // also from amid a run, which ends here
    },
    onUpdate: (event) => {
      'worklet';
      const reached = Math.min(most, Math.max(0, start.get() + inwards * event[way]));
      source.set(reached);
      scheduleOnRN(ask, reached, (inwards * event[VELOCITY[way]]) / 1000);
    },
    onDeactivate: (event) => {
      'worklet';
      scheduleOnRN(release, Number(source.get()), (inwards * event[VELOCITY[way]]) / 1000);
    },
  });

  return (
    <GestureDetector gesture={pan}>
      <Box
        hitSlop={HIT_SLOP}
        onPress={onPress && (() => isDragged.current || onPress())}
        accessibility={onPress && { accessibilityRole: 'button', accessibilityLabel: label }}
        styles={{ width: '100%', minHeight, alignItems: 'center', justifyContent: 'center' }}
      >
        {children}
      </Box>
    </GestureDetector>
  );
};
