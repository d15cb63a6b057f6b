import { type AlertType, Box, type SpacingToken, type TypographyAppearance, type TypographyColorToken } from '@component-factory/base';
import { Alert, Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { SkeletonLight } from '@vantor/core/widgets/skeletons';
import { useTranslation } from 'react-i18next';

interface ExcludedByCustomerDisclaimerProps {
  isShowing: boolean;
  /** The transaction is being excluded, or included. */
  isLoading: boolean;
}

interface BrandProps {
  alertType: AlertType;
  appearance: TypographyAppearance;
  colorToken: TypographyColorToken;
  skeletonHeight: number;
  /** To the description. */
  topSpacing: SpacingToken;
  /** What follows the skeleton may come closer. */
  bottomSpacing: SpacingToken;
}

const ExcludedByCustomerDisclaimerCore = ({ isShowing, isLoading, ...look }: ExcludedByCustomerDisclaimerProps & BrandProps) => {
  const { t } = useTranslation();
  const text = t('DMM.transactionDetail.disclaimer.excludedByCustomer');
  if (isShowing === isLoading) return null;
  return (
    <Box styles={{ flexDirection: 'column', width: '100%' }} sx={{ ph: 's6', mt: look.topSpacing, pb: look.bottomSpacing }}>
      {isShowing ? (
        <Alert type={look.alertType} words={text}>
          <Typography appearance={look.appearance} colorToken={look.colorToken}>
            {text}
          </Typography>
        </Alert>
      ) : (
        <SkeletonLight width="100%" height={look.skeletonHeight} borderRadius={8} />
      )}
    </Box>
  );
};

const ExcludedByCustomerDisclaimerTvq = (props: ExcludedByCustomerDisclaimerProps) => (
  <ExcludedByCustomerDisclaimerCore
    {...props}
    alertType="info"
    appearance="microcopy-100-02"
    colorToken="primary-light"
    skeletonHeight={82}
    topSpacing="s0"
    bottomSpacing="s6"
  />
);
const ExcludedByCustomerDisclaimerQx = (props: ExcludedByCustomerDisclaimerProps) => (
  <ExcludedByCustomerDisclaimerCore
    {...props}
    alertType="warning"
    appearance="microcopy-100-01"
    colorToken="primary-light"
    skeletonHeight={64}
    topSpacing="sN8"
    bottomSpacing="s8"
  />
);

/** Reminds the customer that they left the transaction out of the analysis. */
export const ExcludedByCustomerDisclaimer = withMultiApp({ tvq: ExcludedByCustomerDisclaimerTvq, qx: ExcludedByCustomerDisclaimerQx });
