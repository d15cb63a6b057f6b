import { Box, type SxRecord } from '@component-factory/base';
import type { ReactNode } from 'react';

interface WidgetContentProps {
  onPress?: () => void;
  sx?: SxRecord;
  children?: ReactNode;
}

/** Fills a widget's card; the whole of it is pressed. */
export const WidgetContent = ({ onPress, sx, children }: WidgetContentProps) => (
  <Box
    onPress={onPress}
    accessibility={onPress && { accessibilityRole: 'button' }}
    sx={{ flexDirection: 'column', flexGrow: 1, flexShrink: 1, ...sx }}
  >
    {children}
  </Box>
);
