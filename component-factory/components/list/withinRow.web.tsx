import { Box, type StyleRecord } from '@component-factory/base';
import { Fragment, isValidElement, type ReactNode } from 'react';

/** In a browser, what stands in a row grows past it, unless it is told to give way. */
export const withinRow = (content: ReactNode): ReactNode =>
  isValidElement<{ styles?: StyleRecord }>(content) && content.type !== Fragment && content.props.styles?.flex === undefined ? (
    <Box styles={{ flexDirection: 'column', flexShrink: 1 }}>{content}</Box>
  ) : (
    content
  );
