import { Box, type ElementSizeKey, type SpacingToken } from '@component-factory/base';
import { TextBlock, Typography, type TypographyProps } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { SkeletonLight } from '@vantor/core/widgets/skeletons';
import { useTranslation } from 'react-i18next';
import { ExcludedFromAnalysisModels } from '#enums/ExcludedFromAnalysisModels.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { isExclusionRunning } from '#transactions/isExclusionRunning.ts';
import { ExcludedByCustomerDisclaimer } from './ExcludedByCustomerDisclaimer.tsx';
import { SystemDisclaimer } from './SystemDisclaimer.tsx';

interface Look {
  valueTextSize: ElementSizeKey;
  description: Pick<TypographyProps, 'appearance' | 'fontWeight'>;
  bottomSpacing: SpacingToken;
}

const useLook = createLook<Look>({
  tvq: {
    valueTextSize: 'xLarge',
    description: { appearance: 'body-100-02' },
    bottomSpacing: 's6',
  },
  qx: {
    valueTextSize: 'xxxLarge',
    description: { appearance: 'body-100-01', fontWeight: 'strong' },
    bottomSpacing: 's9',
  },
});

const Placeholders = () => (
  <>
    <SkeletonLight width={180} height={50} borderRadius={8} />
    <SkeletonLight width="100%" height={35} marginTop={8} borderRadius={8} />
  </>
);

const Texts = ({ transaction: { amount, description, excludedFromAnalysis } }: { transaction: DmmTransaction }) => {
  const { t } = useTranslation();
  const look = useLook();
  return (
    <>
      <TextBlock
        content={{ type: 'values', floatValue: amount, signed: true, suffix: t('DMM.suffixValue'), size: look.valueTextSize }}
        appearance={excludedFromAnalysis ? 'neutralPrimary' : undefined}
      />
      <Typography
        accessibilityRole="header"
        {...look.description}
        textCase="upper"
        textAlign="center"
        colorToken={excludedFromAnalysis ? 'secondary-light' : 'primary-light'}
      >
        {description}
      </Typography>
    </>
  );
};

/** How much the transaction was, and whether it counts. */
export const TransactionInfoBlock = ({ transaction }: { transaction?: DmmTransaction }) => {
  const { bottomSpacing } = useLook();
  const isLoading = isExclusionRunning(transaction);
  const reason = transaction?.excludedFromAnalysis ? transaction.excludedFromAnalysisReason : undefined;
  const isOwnChoice = reason === ExcludedFromAnalysisModels.ExcludedByCustomer;
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center', width: '100%' }}>
      <Box styles={{ flexDirection: 'column', alignItems: 'center', width: '100%' }} sx={{ ph: 's8', pb: bottomSpacing }}>
        {isLoading ? <Placeholders /> : transaction && <Texts transaction={transaction} />}
      </Box>
      {reason && !isOwnChoice && <SystemDisclaimer reason={reason} />}
      <ExcludedByCustomerDisclaimer isShowing={isOwnChoice} isLoading={isLoading} />
    </Box>
  );
};
