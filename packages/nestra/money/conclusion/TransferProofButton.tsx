import { Box } from '@component-factory/base';
import { Button } from '@component-factory/components';
import { Download } from '@component-factory/icons/aurelle';
import type { RawId } from '@vantor/core/answers';
import { useTranslation } from 'react-i18next';
import { TryAgain } from '#components/TryAgain.tsx';
import { useShareProof } from '#transfer-details/useShareProof.ts';

const ICON = { source: Download.Outline };

/** Gives the customer the bank's proof of the withdrawal. */
export const TransferProofButton = ({ idTransfer }: { idTransfer?: RawId }) => {
  const { t } = useTranslation();
  const title = t('nestra.operations.amount.withdraw.transferProof');
  const { share, isLoading, hasFailed } = useShareProof(idTransfer, title);
  if (hasFailed) return <TryAgain onPress={() => void share()} />;
  return (
    <Box>
      <Button
        appearance="primary"
        size="medium"
        leftIcon={ICON}
        disabled={isLoading}
        testID="nestra-withdraw-money-proof"
        onPress={() => void share()}
      >
        {title}
      </Button>
    </Box>
  );
};
