import { Box } from '@component-factory/base';
import { ComposableTypography } from '@component-factory/components';
import { keepTogether } from '#texts/keepTogether.ts';

const BOLD = { b: { appearance: 'headline-75-02' } } as const;

/** A question in large letters, with its bold parts between "<b>" and "</b>". */
export const StepTitle = ({ text }: { text: string }) => (
  <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pv: 's6' }}>
    <ComposableTypography text={keepTogether(text)} baseProps={{ appearance: 'headline-75-04' }} tags={BOLD} />
  </Box>
);
