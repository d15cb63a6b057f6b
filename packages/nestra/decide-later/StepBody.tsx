import { Box } from '@component-factory/base';
import { ComposableTypography } from '@component-factory/components';
import type { ReactNode } from 'react';

interface StepBodyProps {
  /** The question, with its bold parts between "<b>" and "</b>". */
  title: string;
  /** More where the text needs it. */
  height: number;
  children: ReactNode;
}

const BOLD = { b: { appearance: 'subtitle-200-02' } } as const;

/** An open step. */
export const StepBody = ({ title, height, children }: StepBodyProps) => (
  <Box styles={{ flexDirection: 'column', minHeight: height }} sx={{ pt: 's7' }}>
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7' }}>
      <ComposableTypography text={title} baseProps={{ appearance: 'subtitle-200-01' }} tags={BOLD} />
    </Box>
    {children}
  </Box>
);
