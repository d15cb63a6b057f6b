import type { ColorValue } from '@component-factory/base';
import type { CircleProps } from 'react-native-svg';

export type CircleGraphSegmentStyle = {
  /** With false its place stays empty. */
  render?: boolean;
  svgAttributes?: CircleProps;
  /** An arc that isn't opaque shrinks to a dot. */
  opacity?: number;
  strokeWidth?: number;
  color?: ColorValue;
};

export type CircleGraphProps = {
  /** The segments' weights, clockwise from the top. */
  data: readonly number[];
  size: number;
  strokeWidth?: number;
  /** Between the arcs. */
  segmentGap?: number;
  /** Degrees, clockwise. */
  rotate?: number;
  /** The colour of a track all around. */
  background?: ColorValue;
  backgroundWidth?: number;
  /** Room around the ring for strokes that are thicker than the others. */
  additionalSvgSize?: number;
  /** With false the arcs stand at once. */
  animated?: boolean;
  onSegment?: (index: number) => CircleGraphSegmentStyle;
};
