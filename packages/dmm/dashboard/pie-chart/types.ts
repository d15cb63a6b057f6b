import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PieSlice {
  /** Its weight; the weights needn't add up to 100. */
  value: number;
  color: string;
  /** The address of a picture. */
  icon?: string;
}

export interface PieChartProps {
  /** The diameter of the first slice. */
  size: number;
  /** Room around the slices, half of it on each side. */
  padding?: number;
  /** Clockwise from the top. */
  slices: readonly PieSlice[];
  /** The hole's share of the radius. */
  cover?: number | { radius?: number };
  style?: StyleProp<ViewStyle>;
  /** Degrees, clockwise. */
  rotate?: number;
  /** How much smaller than the one before it the radius of each slice is. */
  stepRadius?: number;
  /** Stands over each slice, with the chart's centre as its own. Angles are radians, clockwise from the top. */
  extraComponents?: (index: number, startAngle: number, endAngle: number, outerRadius: number) => ReactNode;
  onPressSlice?: (index: number) => void;
}
