import { useTranslation } from 'react-i18next';
import { ConfirmationContainer } from '#confirmation/ConfirmationContainer.tsx';
import { ConfirmationScreenOperations } from '#confirmation/ConfirmationScreenOperations.tsx';
import type { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';

/** Has the customer confirm the first deposit into the emergency fund. */
export const ConfirmationPage = () => {
  const { t } = useTranslation();
  const { goToDashboard } = useNestraNavigation();
  const { params } = useNestraRoute<typeof NestraPaths.NESTRA_EMERGENCY_FUND_CONFIRMATION>();
  return (
    <ConfirmationContainer>
      <ConfirmationScreenOperations
        {...params}
        isAdd
        headerTitle={t('nestra.emergencyFund.header')}
        handleOnPressClose={() => goToDashboard()}
      />
    </ConfirmationContainer>
  );
};
