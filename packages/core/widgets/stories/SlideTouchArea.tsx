import type { ReactNode } from 'react';
import { type GestureResponderEvent, Pressable, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

export type SlideTouches = { onBack: () => void; onForward: () => void; onHold: () => void; onRelease: () => void };

const HOLD_DELAY = 200;

/** Its left half leads back and its right half on, but for what can be pressed in it. Its owner offers both to screen readers. */
export const SlideTouchArea = ({
  onBack,
  onForward,
  onHold,
  onRelease,
  disableScroll,
  children,
}: SlideTouches & { disableScroll: boolean; children: ReactNode }) => {
  const { width } = useWindowDimensions();
  const tap = ({ nativeEvent }: GestureResponderEvent) => (nativeEvent.pageX < width / 2 ? onBack() : onForward());
  const area = (
    <Pressable
      accessible={false}
      tabIndex={-1}
      style={styles.fill}
      delayLongPress={HOLD_DELAY}
      onPress={tap}
      onLongPress={onHold}
      onPressOut={onRelease}
    >
      {children}
    </Pressable>
  );
  if (disableScroll) return area;
  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.fill}>
      {area}
    </ScrollView>
  );
};

const styles = StyleSheet.create({ fill: { flexGrow: 1, width: '100%' } });
