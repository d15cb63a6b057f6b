import { Box, useCurrencyFormatter } from '@component-factory/base';
import { ComposableTypography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

const useAppearances = createLook({
  tvq: { plain: 'microcopy-100-02', bold: 'microcopy-100-04' },
  qx: { plain: 'microcopy-100-01', bold: 'microcopy-100-02' },
} as const);

/** Nothing for an operation that is free. */
export const OperationCosts = ({ costs }: { costs?: number }) => {
  const { t } = useTranslation();
  const format = useCurrencyFormatter();
  const { plain, bold } = useAppearances();
  if (costs === undefined || costs <= 0) return null;
  return (
    <Box styles={{ justifyContent: 'center' }} sx={{ ph: 's7', pt: 's6' }}>
      <ComposableTypography
        text={t('nestra.operationCosts', { amount: format(costs) })}
        textAlign="center"
        baseProps={{ appearance: plain }}
        tags={{ b: { appearance: bold } }}
      />
    </Box>
  );
};
