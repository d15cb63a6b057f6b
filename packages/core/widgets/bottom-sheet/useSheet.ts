import { takeTouch, useHandler, useScreenDimensions, useValueChangeReaction } from '@component-factory/base';
import { useRef, useState } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { restingPlace } from './restingPlace.ts';

type SheetOptions = { height: number; expandable: boolean; onClose?: () => void };

/** It comes to rest without swinging past its place. */
const SPRING = { damping: 15, stiffness: 140, mass: 0.4 };

/** Moves a sheet as its owner and the finger want it. Its translation is 0 below the screen, and less above. */
export const useSheet = ({ height, expandable, onClose }: SheetOptions) => {
  const [isShown, show] = useState(false);
  const destination = useRef(0);
  const translation = useSharedValue(0);
  const start = useSharedValue(0);

  const leave = useHandler(() => {
    if (destination.current !== 0) return; // called back meanwhile
    show(false);
    onClose?.();
  });
  const scrollTo = useHandler((to: number) => {
    if (to === 0 && destination.current === 0 && !isShown) return;
    destination.current = to;
    show(true);
    const arrive = (finished?: boolean) => {
      'worklet';
      if (finished && to === 0) scheduleOnRN(leave);
    };
    translation.set(withSpring(to, SPRING, arrive));
  });
  /** An open sheet that rests at its height follows it. */
  useValueChangeReaction(height, (next, former) => {
    if (former && destination.current === -former) scrollTo(-next);
  });

  const screen = useScreenDimensions();
  const most = expandable ? screen.height : height;
  const pan = usePanGesture({
    testID: 'bottom-sheet',
    onActivate: () => {
      'worklet';
      start.set(translation.get());
    },
    onUpdate: ({ translationY }) => {
      'worklet';
      translation.set(Math.max(-most, start.get() + translationY));
    },
    onDeactivate: () => {
      'worklet';
      takeTouch();
      scheduleOnRN(scrollTo, -restingPlace(-translation.get(), height, most));
    },
  });
  return { isShown, scrollTo, translation, pan };
};
