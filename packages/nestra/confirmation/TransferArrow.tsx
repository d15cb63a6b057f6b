import type { IconForm } from '@component-factory/base';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withRepeat, withSequence, withTiming } from 'react-native-reanimated';
import { TEXT_HEIGHT } from './CardTransferItem.tsx';

interface TransferArrowProps {
  icon: IconForm;
  isMoving: boolean;
}

const REACH = 8;
const THERE = { duration: 450, easing: Easing.inOut(Easing.quad) };

/** Moves to and fro while the money is on its way, and rests once it has arrived. */
export const TransferArrow = ({ icon: Icon, isMoving }: TransferArrowProps) => {
  const shift = useSharedValue(0);
  useEffect(() => {
    shift.set(isMoving ? withRepeat(withSequence(withTiming(REACH, THERE), withTiming(-REACH, THERE)), -1) : withTiming(0, THERE));
  }, [shift, isMoving]);
  const style = useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] }));
  return (
    <Animated.View style={[styles.arrow, style]}>
      <Icon fill="color_01.100" />
    </Animated.View>
  );
};

/** Between the pictures, not between the texts below them. */
const styles = StyleSheet.create({ arrow: { marginBottom: TEXT_HEIGHT + 8 } });
