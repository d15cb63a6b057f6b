import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useGetMappingTypography } from '#components/amounts/useGetMappingTypography.ts';

export const SectionTitle = ({ children }: { children: string }) => (
  <Box>
    <Typography accessibilityRole="header" appearance={useGetMappingTypography()['subtitle-100-04']} colorToken="primary-light">
      {children}
    </Typography>
  </Box>
);
