import { Box } from '@component-factory/base';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface ButtonOverProps {
  /** All that a screen reader hears. */
  label: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Only seen. */
  children: ReactNode;
}

/** Lays a button over what looks like something else, or changes all the time. */
export const ButtonOver = ({ label, onPress, style, children }: ButtonOverProps) => (
  <View style={style}>
    <View style={styles.picture} aria-hidden importantForAccessibility="no-hide-descendants">
      {children}
    </View>
    <Box
      styles={{ position: 'absolute', inset: 0 }}
      hitSlop={{ top: 2, bottom: 2 }}
      accessibility={{ accessibilityRole: 'button', accessibilityLabel: label }}
      onPress={onPress}
    />
  </View>
);

const styles = StyleSheet.create({ picture: { flexGrow: 1, pointerEvents: 'none' } });
