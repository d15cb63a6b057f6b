import { Doc } from '@component-factory/icons/aurelle';
import type { RawId } from '@vantor/core/answers';
import { ConfirmationOperation, ContinueButton, createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { TryAgain } from '#components/TryAgain.tsx';
import { useShareProof } from './useShareProof.ts';

const useIcon = createLook({ tvq: { source: Doc.Outline }, qx: undefined });

/** Gives the customer the bank's proof of a transfer. */
export const GetPdfButton = ({ transactionId }: { transactionId: RawId }) => {
  const { t } = useTranslation();
  const leftIcon = useIcon();
  const { share, isLoading, hasFailed } = useShareProof(transactionId);
  if (hasFailed) return <TryAgain onPress={() => void share()} />;
  return (
    <ContinueButton
      button={{
        appearance: 'outline',
        leftIcon,
        children: t('nestra.manageGoal.transferDetails.transferProof'),
        state: isLoading ? ConfirmationOperation.loading : undefined,
        onPress: () => void share(),
      }}
    />
  );
};
