import type { AlertType, ColorValue, TypographyAppearance } from '@component-factory/base';
import { Box } from '@component-factory/base';
import { Alert, Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

interface BrandProps {
  alertType: AlertType;
  textProps: { appearance: TypographyAppearance; sx: { color: ColorValue } };
}

const AlertCycleCore = ({ alertType, textProps }: BrandProps) => {
  const { t } = useTranslation();
  const text = t('DMM.changeTransactionCycle.cycleSelection.cycleDisclaimer');
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pv: 's5' }}>
      <Alert type={alertType} words={text}>
        <Typography {...textProps}>{text}</Typography>
      </Alert>
    </Box>
  );
};

const AlertCycleTvq = () => <AlertCycleCore alertType="info" textProps={{ appearance: 'body-75-02', sx: { color: 'color_01.400' } }} />;
const AlertCycleQx = () => <AlertCycleCore alertType="warning" textProps={{ appearance: 'body-100-01', sx: { color: 'color_01.200' } }} />;

/** Tells that a cycle which hasn't begun isn't part of the analysis yet. */
export const AlertCycle = withMultiApp({ tvq: AlertCycleTvq, qx: AlertCycleQx });
