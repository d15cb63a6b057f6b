import { Box, type ShadowName, type SxSpace } from '@component-factory/base';
import type { ReactNode } from 'react';
import { WidgetCardSkeleton } from './WidgetCardSkeleton.tsx';
import { useWidgetWidth } from './useWidgetWidth.ts';

interface DashboardCardWidgetProps {
  height: number;
  /** Shows a skeleton as large as the card. */
  isLoading?: boolean;
  shadow?: ShadowName;
  /** Between the card's edge and its content. */
  sideMargin?: SxSpace;
  children?: ReactNode;
}

/** The card that a widget of the dashboard is drawn in. */
export const DashboardCardWidget = ({
  height,
  isLoading = false,
  shadow = 'shadow_02',
  sideMargin = 'xxxSmall',
  children,
}: DashboardCardWidgetProps) => {
  const width = useWidgetWidth();
  return (
    <Box sx={{ mv: 'micro' }}>
      <Box
        sx={{
          flexDirection: 'column',
          height,
          width,
          minWidth: width,
          br: 'xxxSmall',
          bg: 'color_01.50',
          shadow,
          p: isLoading ? 's0' : sideMargin,
        }}
      >
        {isLoading ? <WidgetCardSkeleton height={height} /> : children}
      </Box>
    </Box>
  );
};
