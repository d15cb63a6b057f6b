/*
 * Stacks the toast's title, its description and the caller's own content, leaving out what isn't
 * given.
 */
import { Box, type ToastRecord } from '@component-factory/base';
import { Typography } from '#typography/index.ts';
import type { ToastProps } from './types.ts';

type MiddleContentProps = Pick<ToastProps, 'title' | 'description' | 'bottomContent'> & { theme: ToastRecord };

/**
 * `Boolean` turns an empty text into false; `&&` alone would leave the bare string in the box, and
 * React Native wants strings inside a text.
 */
export const MiddleContent = ({ theme: { middleContent }, title, description, bottomContent }: MiddleContentProps) => (
  <Box styles={middleContent.container}>
    {Boolean(title) && <Typography {...middleContent.title}>{title}</Typography>}
    {Boolean(description) && <Typography {...middleContent.description}>{description}</Typography>}
    {bottomContent}
  </Box>
);
