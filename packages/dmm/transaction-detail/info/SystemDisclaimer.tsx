import { Box, type TypographyAppearance } from '@component-factory/base';
import { Alert, ComposableTypography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { lowerFirst } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { ExcludedFromAnalysisModels } from '#enums/ExcludedFromAnalysisModels.ts';

export type SystemReason = Exclude<ExcludedFromAnalysisModels, 'ExcludedByCustomer'>;

const useLook = createLook<Record<'base' | 'strong', TypographyAppearance>>({
  tvq: { base: 'microcopy-100-02', strong: 'microcopy-100-04' },
  qx: { base: 'microcopy-100-01', strong: 'microcopy-100-02' },
});

/** Tells why the bank leaves the transaction out of the analysis. */
export const SystemDisclaimer = ({ reason }: { reason: SystemReason }) => {
  const { t } = useTranslation();
  const { base, strong } = useLook();
  return (
    <Box styles={{ flexDirection: 'column', width: '90%' }} sx={{ pb: 's7' }}>
      <Alert type="info">
        <Alert.Title text={t('DMM.transactionDetail.disclaimer.title')} />
        {reason !== ExcludedFromAnalysisModels.Other && (
          <ComposableTypography
            text={t(`DMM.transactionDetail.disclaimer.${lowerFirst(reason) as Uncapitalize<typeof reason>}`)}
            baseProps={{ appearance: base }}
            tags={{ b: { appearance: strong } }}
          />
        )}
      </Alert>
    </Box>
  );
};
