import { useLayerOrigin } from '@component-factory/base';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

interface EnlargedCopyProps {
  /** Where the original stands in the window. */
  frame: SharedValue<{ pageX: number; pageY: number; width: number; height: number }>;
  scale: SharedValue<number>;
  children: ReactNode;
}

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.5)', pointerEvents: 'none' },
  copy: { position: 'absolute' },
});

/** A copy in front of the darkened screen. */
export const EnlargedCopy = ({ frame, scale, children }: EnlargedCopyProps) => {
  const origin = useLayerOrigin();
  const placed = useAnimatedStyle(() => {
    const { pageX, pageY, width, height } = frame.value;
    return { left: pageX - origin.x, top: pageY - origin.y, width, height, transform: [{ scale: scale.value }] };
  });
  return (
    <View aria-hidden style={styles.shade}>
      <Animated.View style={[styles.copy, placed]}>{children}</Animated.View>
    </View>
  );
};
