import { Box, Platform } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { AuthenticatorDebounceButton } from './AuthenticatorDebounceButton.ts';

type PlaceholderProps = { description?: string; label: string; insetBottom: number };

/** Stands in the block's place until the operation is ready to be confirmed. */
export const Placeholder = ({ description, label, insetBottom }: PlaceholderProps) => (
  <Box styles={{ width: '100%', flexDirection: 'column', alignItems: 'center' }} sx={{ pb: 's7' }}>
    {description && (
      <Typography appearance="microcopy-100-03" textAlign="center" sx={{ ph: 84, pb: 's7' }}>
        {description}
      </Typography>
    )}
    <Box
      styles={{ width: '100%', flexDirection: 'column', alignItems: 'center' }}
      sx={{ pt: 's8', pb: Platform.is('ios') && insetBottom !== 0 ? 's7' : 's5' }}
    >
      <AuthenticatorDebounceButton size="xLarge" variant="light" native={{ appearance: 'primary' }} fixedWidth disabled>
        {label}
      </AuthenticatorDebounceButton>
    </Box>
  </Box>
);
