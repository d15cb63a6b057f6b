import { toBinary } from '@component-factory/base';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

type CollapsibleProps = {
  isOpen: boolean;
  /** Milliseconds. */
  duration: number;
  children?: ReactNode;
};

const styles = StyleSheet.create({ window: { overflow: 'hidden' }, content: { top: 0, width: '100%' } });

/** Grows to the height of its content and shrinks again; closed, it holds nothing. */
export const Collapsible = ({ isOpen, duration, children }: CollapsibleProps) => {
  const [isDrawn, draw] = useState(isOpen);
  if (isOpen && !isDrawn) draw(true);

  const share = useSharedValue<number>(toBinary(isOpen));
  const height = useSharedValue(0);
  useEffect(() => {
    const rest = (finished = false) => {
      'worklet';
      if (finished && !isOpen) scheduleOnRN(draw, false);
    };
    share.set(withTiming(toBinary(isOpen), { duration }, rest));
  }, [isOpen, duration, share]);

  // Once open it is as high as its content. On the way the content lies free of it, or a phone would fit texts into its height.
  const windowStyle = useAnimatedStyle(() => ({ height: share.value === 1 ? 'auto' : share.value * height.value }));
  const contentStyle = useAnimatedStyle(() => ({ position: share.value === 1 ? 'relative' : 'absolute' }));
  if (!isDrawn) return null;
  return (
    <Animated.View style={[styles.window, windowStyle]}>
      <Animated.View style={[styles.content, contentStyle]} onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}>
        {children}
      </Animated.View>
    </Animated.View>
  );
};
