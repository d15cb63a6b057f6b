import type { StyleRecord } from '@component-factory/base';
import { LinearGradient } from '@component-factory/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface FadeGradientContainerProps {
  style?: StyleRecord;
  children: ReactNode;
}

const COLORS = [
  { value: 'color_01.50', opacity: 100 },
  { value: 'color_01.50', opacity: 0 },
] as const;

/** Holds a page's main button over what scrolls below it and fades out. */
export const FadeGradientContainer = ({ style, children }: FadeGradientContainerProps) => (
  <LinearGradient colors={COLORS} locations={[0.2937, 1]} start={{ x: 0, y: 1 }} end={{ x: 0, y: 0 }} style={style}>
    <View style={styles.content}>{children}</View>
  </LinearGradient>
);

const styles = StyleSheet.create({ content: { width: '100%', height: 104, alignItems: 'center', justifyContent: 'center' } });
