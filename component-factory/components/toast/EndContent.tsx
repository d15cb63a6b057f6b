import { Box, type ToastRecord } from '@component-factory/base';
import { Button } from '#button/index.ts';
import type { ToastProps } from './types.ts';

type EndContentProps = { theme: ToastRecord; action: NonNullable<ToastProps['actionButtonProps']> };

/** What the toast offers to do; it looks as the theme says. */
export const EndContent = ({ theme: { endContent }, action: { label, ...props } }: EndContentProps) => (
  <Box styles={endContent.container}>
    <Button {...props} {...endContent.button}>
      {label}
    </Button>
  </Box>
);
