import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeInDown } from 'react-native-reanimated';

export interface EntranceProps {
  /** Moves in instead of just appearing. */
  animated?: boolean;
  /** Milliseconds until it comes: the messages of an answer come one after the other. */
  renderDelay?: number;
}

// A long word breaks instead of leaving the screen.
const styles = StyleSheet.create({ message: { maxWidth: '100%' } });

const APPEARANCE = 120;
const ENTRANCE = 250;

const entranceOf = ({ animated = false, renderDelay = 0 }: EntranceProps) => {
  if (animated) return FadeInDown.duration(ENTRANCE).delay(renderDelay);
  return renderDelay > 0 ? FadeIn.duration(APPEARANCE).delay(renderDelay) : undefined;
};

/** Brings a message into the conversation. */
export const MessageAnimate = ({ children, ...entrance }: EntranceProps & { children: ReactNode }) => (
  <Animated.View entering={entranceOf(entrance)} style={styles.message}>
    {children}
  </Animated.View>
);
