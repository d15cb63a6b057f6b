/*
 * Turns weighted slices into arcs and draws each as an SVG path around the origin, which the view
 * box puts in the middle. When the weights change, both angles of a slice glide to their new
 * values and the path is computed again from them. The caller's extra components get the final
 * angles, not the gliding ones, and lie in the same rotated view as the slices.
 */
import { useIsFirstRender } from '@component-factory/base';
import { svgPress } from '@component-factory/components/svg-press';
import { Fragment, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { createAnimatedComponent, useAnimatedProps } from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';
import { type Arc, FULL_TURN, holeRatio, layoutArcs } from './arcs.ts';
import { sectorPath } from './sectorPath.ts';
import type { PieChartProps } from './types.ts';
import { useGlidingAngle } from './useGlidingAngle.ts';

const AnimatedPath = createAnimatedComponent(Path);

type SliceProps = { arc: Arc; outer: number; inner: number; color: string; isLate: boolean; onPress?: () => void };

const Slice = ({ arc, outer, inner, color, isLate, onPress }: SliceProps) => {
  // A slice that joins later has both ends at the full turn at first, so it grows out of the end
  // of the circle.
  const start = useGlidingAngle(arc.start, { isLate });
  // The last slice closes the circle at once, also when others behind it have gone.
  const end = useGlidingAngle(arc.end, { isLate, isFixed: arc.end === FULL_TURN });
  // Reads the shared angles in a worklet, so the path follows the glide without a React render per
  // frame.
  const shape = useAnimatedProps(() => ({ d: sectorPath(start.value, end.value, outer, inner) }));
  return <AnimatedPath animatedProps={shape} fill={color} {...svgPress(onPress)} />;
};

/** Slices of a circle or a ring, which glide to their size when it changes. */
export const PieChart = ({
  size,
  padding = 0,
  slices,
  cover,
  style,
  rotate = 0,
  stepRadius = 0,
  extraComponents,
  onPressSlice,
}: PieChartProps) => {
  // Throws during render for slices that can't be laid out, an empty list among them, since its
  // sum is zero.
  const arcs = useMemo(() => layoutArcs(slices), [slices]);
  // Matters when a slice mounts: those of the first render stand in place at once.
  const isLate = !useIsFirstRender();
  const side = size + padding;
  // Padding widens the view but not the slices: size 200 with padding 40 gives a side of 240 and a
  // radius of 100, with 20 free on each side.
  const radius = size / 2;
  // Measured on the first slice's radius and shared by all, so `stepRadius` narrows later slices
  // from the outside.
  const inner = holeRatio(cover) * radius;
  return (
    <View style={[style, { width: side, height: side }]}>
      <View style={[StyleSheet.absoluteFill, { transform: [{ rotate: `${rotate}deg` }] }]}>
        <Svg width={side} height={side} viewBox={`${-side / 2} ${-side / 2} ${side} ${side}`}>
          {arcs.map((arc, index) => (
            <Slice
              // oxlint-disable-next-line react/no-array-index-key -- a slice is its place
              key={index}
              arc={arc}
              outer={radius - index * stepRadius}
              inner={inner}
              color={slices[index]?.color ?? ''}
              isLate={isLate}
              onPress={onPressSlice && (() => onPressSlice(index))}
            />
          ))}
        </Svg>
        {extraComponents &&
          arcs.map(({ start, end }, index) => (
            // oxlint-disable-next-line react/no-array-index-key -- as above
            <Fragment key={index}>{extraComponents(index, start, end, radius - index * stepRadius)}</Fragment>
          ))}
      </View>
    </View>
  );
};
