/*
 * Renders a string as a header that assistive technology can recognise, with fixed theme margins
 * and a type style that `createLook` holds for each app.
 */
import type { TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';

const useAppearance = createLook<TypographyAppearance>({ tvq: 'headline-75-02', qx: 'headline-100-01' });

export const TitleFaqs = ({ children }: { children: string }) => (
  <Typography accessibilityRole="header" appearance={useAppearance()} sx={{ mh: 's7', mt: 's6', mb: 's6' }}>
    {children}
  </Typography>
);
