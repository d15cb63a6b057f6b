import { Box, useBreakpoint } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { usePdfViewerTheme } from '@vantor/business-kit';
import type { ReactElement } from 'react';

export type PdfViewerHeaderProps = {
  title?: string;
  subtitle?: string;
  description?: string;
  leftAction?: ReactElement;
  rightAction?: ReactElement;
  /** Leaves the room to the document. */
  fullScreen?: boolean;
  zIndex?: number;
};

export const PdfViewerHeader = ({
  title,
  subtitle,
  description,
  leftAction,
  rightAction,
  fullScreen = false,
  zIndex,
}: PdfViewerHeaderProps) => {
  const { container, titleContainer, text } = usePdfViewerTheme().header;
  const isDesktop = useBreakpoint() === 'desktop';
  return (
    <Box {...container} styles={{ ...container.styles, zIndex }}>
      {leftAction}
      <Box {...titleContainer}>
        <Typography {...text.title} accessibilityRole="header" selectable={false}>
          {title}
        </Typography>
        {!fullScreen && subtitle && <Typography {...text.subtitle}>{subtitle}</Typography>}
        {!fullScreen && description && !isDesktop && <Typography {...text.description}>{description}</Typography>}
      </Box>
      {rightAction}
    </Box>
  );
};
