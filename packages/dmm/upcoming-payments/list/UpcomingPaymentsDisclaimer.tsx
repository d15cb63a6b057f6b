import { Box, type TypographyAppearance } from '@component-factory/base';
import { Alert, ComposableTypography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useListedPayments } from './useListedPayments.ts';

const useLook = createLook<Record<'text' | 'bold', TypographyAppearance>>({
  tvq: { text: 'body-75-02', bold: 'body-75-04' },
  qx: { text: 'microcopy-100-04', bold: 'microcopy-100-02' },
});

/** Says that there may be more payments than the service could find. */
export const UpcomingPaymentsDisclaimer = () => {
  const { t } = useTranslation();
  const { text, bold } = useLook();
  if (!useListedPayments().hasAtLeastOneUpcomingPaymentError) return null;
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's7' }}>
      <Alert type="info">
        <ComposableTypography
          text={t('DMM.dashboard.detailsView.upcomingPayments.disclaimerMessage')}
          baseProps={{ appearance: text }}
          tags={{ b: { appearance: bold } }}
        />
      </Alert>
    </Box>
  );
};
