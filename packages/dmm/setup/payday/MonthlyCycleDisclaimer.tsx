import { Box, type TypographyAppearance } from '@component-factory/base';
import { Alert, ComposableTypography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

interface MonthlyCycleDisclaimerProps {
  /** A day of the month. */
  paymentDay: number;
}
type CoreProps = MonthlyCycleDisclaimerProps & Record<'appearance' | 'boldAppearance', TypographyAppearance>;

const MonthlyCycleDisclaimerCore = ({ paymentDay, appearance, boldAppearance }: CoreProps) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ mh: 's7', mt: 's7' }}>
      <Alert type="info">
        <ComposableTypography
          text={t('DMM.setupMonthlyCycle.disclaimer', { day: paymentDay })}
          baseProps={{ appearance }}
          tags={{ bold: { appearance: boldAppearance } }}
        />
      </Alert>
    </Box>
  );
};

const MonthlyCycleDisclaimerTvq = (props: MonthlyCycleDisclaimerProps) => (
  <MonthlyCycleDisclaimerCore {...props} appearance="microcopy-100-02" boldAppearance="microcopy-100-04" />
);
const MonthlyCycleDisclaimerQx = (props: MonthlyCycleDisclaimerProps) => (
  <MonthlyCycleDisclaimerCore {...props} appearance="body-100-01" boldAppearance="body-100-01" />
);

/** Says where the proposed day comes from. */
export const MonthlyCycleDisclaimer = withMultiApp({ tvq: MonthlyCycleDisclaimerTvq, qx: MonthlyCycleDisclaimerQx });
