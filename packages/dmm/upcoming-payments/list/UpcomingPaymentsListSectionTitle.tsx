import { Typography, type TypographyProps } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';

const useLook = createLook<TypographyProps>({ tvq: { colorToken: 'secondary-light' }, qx: {} });

/** The name of a day above its payments. */
export const UpcomingPaymentsListSectionTitle = ({ item }: { item: string }) => (
  <Typography appearance="microcopy-100-02" {...useLook()} sx={{ ph: 's7', pt: 's6' }}>
    {item}
  </Typography>
);
