import { Box } from '@component-factory/base';
import { type GradientColor, Skeleton, type SkeletonProps } from '@component-factory/components';

/** Its styles are properties, too. */
export type SkeletonLightProps = Omit<SkeletonProps, 'timing' | 'colors' | 'turns'> & {
  /** Milliseconds of a sweep or a turn. */
  animationDuration?: number;
  /** Before every sweep. */
  iterationDelay?: number;
  iterationCount?: number | 'infinite';
  highContrastGradient?: boolean;
  /** A ring in which the gradient turns; its container is as large as the bone. */
  borderShimmer?: boolean;
};

const HIGH_CONTRAST: readonly GradientColor[] = [
  { value: 'color_02.90', opacity: 0 },
  { value: 'color_02.90', opacity: 100 },
  { value: 'color_02.90', opacity: 0 },
];
/** Leaves a ring of the bone around it. */
const DISC = { position: 'absolute', top: '6.5%', left: '6.5%', width: '87%', height: '87%', br: 'full', bg: 'color_01.50' } as const;

/** Stands in place of what is being loaded. */
export const SkeletonLight = ({
  animationDuration: duration = 1000,
  iterationDelay = 0,
  iterationCount,
  highContrastGradient = false,
  borderShimmer = false,
  ...bone
}: SkeletonLightProps) => {
  const colors = highContrastGradient ? HIGH_CONTRAST : undefined;
  if (!borderShimmer) return <Skeleton {...bone} colors={colors} timing={{ duration, iterationDelay, iterationCount }} />;
  return (
    <>
      <Skeleton {...bone} turns borderRadius={9999} colors={colors} timing={{ duration, iterationCount }} />
      <Box sx={DISC} />
    </>
  );
};
