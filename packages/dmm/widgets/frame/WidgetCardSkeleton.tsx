import { SkeletonLight } from '@vantor/core/widgets';
import { ConvertPxToNumber, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { useWidgetWidth } from './useWidgetWidth.ts';

interface WidgetCardSkeletonProps {
  width?: number;
  height?: number;
}

/** Stands in place of a card. */
export const WidgetCardSkeleton = ({ width, height = 170 }: WidgetCardSkeletonProps) => {
  const cardWidth = useWidgetWidth();
  const { spacing } = useDesignSystemTheme();
  return <SkeletonLight variant="light" width={width ?? cardWidth} height={height} borderRadius={ConvertPxToNumber(spacing.s6)} />;
};
