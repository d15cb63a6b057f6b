import { Box } from '@component-factory/base';
import { ComposedElement, DividerLine, Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

interface OpenBankProps {
  bankName: string;
  /** Its address. */
  bankLogo: string;
}

const OpenBankTvq = ({ bankName, bankLogo }: OpenBankProps) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7' }}>
      <Typography appearance="microcopy-100-02" colorToken="secondary-light">
        {t('DMM.transactionDetail.bankName')}
      </Typography>
      <Box styles={{ alignItems: 'center' }} sx={{ pt: 's3', pb: 's6', gap: 's4' }}>
        <ComposedElement size="small" mode="full" icon={{ source: bankLogo }} sx={{ border: '1px solid', borderColor: 'color_01.80' }} />
        <Typography appearance="body-100-04">{bankName}</Typography>
      </Box>
      <DividerLine />
    </Box>
  );
};

const OpenBankQx = ({ bankName }: OpenBankProps) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', gap: 's2' }}>
      <Typography appearance="microcopy-75-03" fontWeight="semiStrong" textCase="upper" colorToken="secondary-light">
        {t('DMM.transactionDetail.bankName')}
      </Typography>
      <Typography appearance="body-100-05">{bankName}</Typography>
    </Box>
  );
};

/** The other bank that an account is at. */
export const OpenBank = withMultiApp({ tvq: OpenBankTvq, qx: OpenBankQx });
