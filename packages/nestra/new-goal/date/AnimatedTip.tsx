import { useScreenDimensions } from '@component-factory/base';
import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { type GoalToReach, NewGoalDateInfo } from './NewGoalDateInfo.tsx';

const MOVE_TIME = 900;
const FADE_TIME = 1200;

/** Rises from below with each date that is chosen. */
export const AnimatedTip = (goal: GoalToReach) => {
  const { height } = useScreenDimensions();
  const offset = useSharedValue(0);
  const opacity = useSharedValue(0);
  const { newGoalDate } = goal;
  useEffect(() => {
    offset.set(height / 2);
    opacity.set(0);
    offset.set(withTiming(0, { duration: MOVE_TIME }));
    opacity.set(withTiming(1, { duration: FADE_TIME }));
  }, [newGoalDate, height, offset, opacity]);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ translateY: offset.get() }] }));
  return (
    <Animated.View style={style}>
      <NewGoalDateInfo {...goal} />
    </Animated.View>
  );
};
