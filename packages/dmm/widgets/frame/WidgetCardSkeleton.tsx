import { SkeletonLight } from '@vantor/core/widgets';
import { ConvertPxToNumber, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { WIDGET_WIDTH } from './WidgetSizes.ts';

interface WidgetCardSkeletonProps {
  width?: number;
  height?: number;
}

/** Stands in place of a card. */
export const WidgetCardSkeleton = ({ width = WIDGET_WIDTH, height = 170 }: WidgetCardSkeletonProps) => {
  const { spacing } = useDesignSystemTheme();
  return <SkeletonLight variant="light" width={width} height={height} borderRadius={ConvertPxToNumber(spacing.s6)} />;
};
