import { Portal } from '@component-factory/base';
import { type ReactNode, useState } from 'react';
import { GestureDetector, usePinchGesture } from 'react-native-gesture-handler';
import Animated, { measure, useAnimatedRef, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { EnlargedCopy } from './EnlargedCopy.tsx';

const RETURN = 250;
const NOWHERE = { pageX: 0, pageY: 0, width: 0, height: 0 };

/** Two fingers lift a copy of the children over the screen, as large as they spread it. */
export const Pinchable = ({ children }: { children: ReactNode }) => {
  const [isLifted, setIsLifted] = useState(false);
  const original = useAnimatedRef<Animated.View>();
  const frame = useSharedValue(NOWHERE);
  const scale = useSharedValue(1);
  const gesture = usePinchGesture({
    onActivate: ({ numberOfPointers }) => {
      'worklet';
      if (numberOfPointers < 2) return;
      const { pageX, pageY, width, height } = measure(original) ?? frame.get();
      frame.set({ pageX, pageY, width, height });
      scheduleOnRN(setIsLifted, true);
    },
    onUpdate: ({ numberOfPointers, scale: spread }) => {
      'worklet';
      scale.set(numberOfPointers < 2 || spread < 1 ? 1 : withSpring(spread));
    },
    onFinalize: () => {
      'worklet';
      scale.set(withTiming(1, { duration: RETURN }, () => scheduleOnRN(setIsLifted, false)));
    },
  });
  return (
    <>
      <GestureDetector gesture={gesture} touchAction="pan-y">
        <Animated.View ref={original} collapsable={false}>
          {children}
        </Animated.View>
      </GestureDetector>
      <Portal visible={isLifted}>
        <EnlargedCopy frame={frame} scale={scale}>
          {children}
        </EnlargedCopy>
      </Portal>
    </>
  );
};
