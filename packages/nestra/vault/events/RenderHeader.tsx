import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { createLook, useDateSeparator } from '@vantor/core/screen-kit';

const useLook = createLook({
  tvq: { appearance: 'microcopy-100-04', colorToken: 'interaction-03-100', sx: { pl: 's7', pt: 's7', pb: 's2' } },
  qx: { appearance: 'microcopy-100-02', colorToken: 'primary-light', sx: { pl: 's7', pt: 's8', pb: 's5' } },
} as const);

/** Names the day of the events below it. */
export const RenderHeader = ({ day }: { day: string }) => {
  const { dateSeparator } = useDateSeparator();
  return (
    <Box>
      <Typography {...useLook()} accessibilityRole="header">
        {dateSeparator(day)}
      </Typography>
    </Box>
  );
};
