import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { ContinueButton } from '#screen-kit/buttons/index.ts';

type PlaceholderButtonProps = {
  description?: string;
  /** The button's label. */
  confirmationButtonTextSecurity: string;
};

/** Stands in place of a button that confirms, while that is being loaded. */
export const PlaceholderButton = ({ description, confirmationButtonTextSecurity }: PlaceholderButtonProps) => (
  <Box sx={{ flexDirection: 'column', alignItems: 'center', pb: 's7' }}>
    {description && (
      <Box sx={{ pb: 's7', ph: 84 }}>
        <Typography appearance="microcopy-100-03" textAlign="center">
          {description}
        </Typography>
      </Box>
    )}
    <ContinueButton bottomSpacing={0} button={{ disabled: true, children: confirmationButtonTextSecurity }} />
  </Box>
);
