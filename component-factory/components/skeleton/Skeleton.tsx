import { Box, type LengthText, type SkeletonRecord, type StyleRecord, withTheme, type WithTheme } from '@component-factory/base';
import { useState } from 'react';
import { Keyframes, type KeyframesProps } from '#keyframes/index.ts';
import { type GradientColor, LinearGradient } from '#linear-gradient/index.ts';

/** Its styles are properties, too. */
export type SkeletonProps = Omit<StyleRecord, 'width' | 'height'> & {
  variant?: keyof SkeletonRecord['variants'];
  width?: number | LengthText;
  height?: number | LengthText;
  /** Those of the theme when absent. Bones of equal timing move in step. */
  timing?: Pick<KeyframesProps, 'duration' | 'iterationDelay' | 'iterationCount'>;
  /** The gradient's colours; those of the theme when absent. */
  colors?: readonly GradientColor[];
  /** The gradient fills the bone and turns, in place of sweeping across it. */
  turns?: boolean;
};

const OVER_ALL = { position: 'absolute', top: 0, left: 0, right: 0 } as const;
const TURN = { from: { transform: 'rotate(0deg)' }, to: { transform: 'rotate(360deg)' } };

const Bone = ({
  theme: { skeleton },
  variant = 'light',
  width = '100%',
  height = '100%',
  timing,
  colors,
  turns = false,
  ...styles
}: SkeletonProps & { theme: WithTheme<'skeleton'> }) => {
  const [measured, measure] = useState(0);
  const isKnown = typeof width === 'number';
  const way = isKnown ? width : measured;
  const look = skeleton.variants[variant];
  const { duration, iterationDelay, props: gradient } = look.animation;
  const { maxWidth } = look.size;
  const band = Math.min(way || maxWidth, maxWidth);
  const sweep = { from: { transform: `translateX(${-band}px)` }, to: { transform: `translateX(${way}px)` } };
  return (
    <Box
      styles={{ ...skeleton.size.bone, ...look.colors.bone, width, height, ...styles }}
      onLayoutChanged={isKnown ? undefined : (layout) => measure(layout.width)}
    >
      <Keyframes {...(turns ? TURN : sweep)} {...(timing ?? { duration, iterationDelay })} styles={OVER_ALL}>
        <LinearGradient
          {...gradient}
          colors={colors ?? gradient.colors}
          style={turns ? { borderRadius: way / 2 } : { width: '100%', maxWidth }}
        />
      </Keyframes>
    </Box>
  );
};

/** Stands in place of what is being loaded. */
export const Skeleton = withTheme('skeleton')(Bone);
