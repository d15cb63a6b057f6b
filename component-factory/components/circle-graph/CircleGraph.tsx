import { createAnimated, useColorToken } from '@component-factory/base';
import { View } from 'react-native';
import { Circle, Svg } from 'react-native-svg';
import { svgPress } from '#svg-press/index.ts';
import type { CircleGraphProps } from './types.ts';
import { useCircleGraphAnimation } from './useCircleGraphAnimation.ts';
import { distributeWeights, incrementSum } from './weights.ts';

const AnimatedCircle = createAnimated(Circle);

/** A ring of arcs as long as their weights. */
export const CircleGraph = ({
  data,
  size,
  strokeWidth = 1,
  segmentGap = 0,
  rotate = 0,
  background,
  backgroundWidth = strokeWidth / 3,
  additionalSvgSize = 0,
  animated = true,
  onSegment,
}: CircleGraphProps) => {
  const toColor = useColorToken();
  const radius = size / 2 - Math.round(strokeWidth / 2);
  const circumference = Math.round(2 * Math.PI * radius);
  const gap = strokeWidth + segmentGap;
  const distributedData = distributeWeights(data, gap, circumference);
  const offsets = incrementSum(distributedData, gap);
  const { animation } = useCircleGraphAnimation({
    circumference,
    data,
    distributedData,
    gap,
    offsets,
    strokeWidth,
    onSegment,
    animated,
  });

  const area = size + additionalSvgSize;
  const ring = { cx: size / 2, cy: size / 2, r: radius, fill: 'none' };
  return (
    <View style={{ transform: [{ rotate: `${rotate - 90}deg` }] }}>
      <Svg width={area} height={area} viewBox={`${-additionalSvgSize / 2} ${-additionalSvgSize / 2} ${area} ${area}`}>
        {background && <Circle {...ring} stroke={toColor(background)} strokeWidth={Math.max(1, backgroundWidth)} />}
        {distributedData.map((length, index) => {
          const { render = true, svgAttributes } = onSegment?.(index) ?? {};
          if (length === 0 || !render) return null;
          return (
            <AnimatedCircle
              // oxlint-disable-next-line react/no-array-index-key -- a segment is its place
              key={index}
              {...svgAttributes}
              {...svgPress(svgAttributes?.onPress)}
              {...ring}
              {...animation(index)}
              strokeLinecap="round"
            />
          );
        })}
      </Svg>
    </View>
  );
};
