import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow, Header, KeyboardAwareScrollContainer } from '@vantor/core/screen-kit';
import { useCallback, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { RetryCategories } from '#goal-picture/RetryCategories.tsx';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { selectSelectedVault } from '#state/selectors.ts';
import { withRenewedVault } from '#vault-changes/withRenewedVault.tsx';
import { EditGoalForm } from './EditGoalForm.tsx';
import { getGoalCategories } from './getGoalCategories.ts';

/** Changes the selected goal. */
export const EditGoalPage = withRenewedVault(() => {
  const { t } = useTranslation();
  const vault = useSelector(selectSelectedVault);
  const all = useSelector(({ appState }: NestraRootState) => appState.nestra.categories);
  const [firstCategoryId = ''] = useState(vault?.categoryId); // its card stays, whatever another device makes of the goal
  const categories = useMemo(() => all && getGoalCategories(all, firstCategoryId), [all, firstCategoryId]);
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators.editGoal(), []));
  return (
    <ContainerWhiteGrow>
      <Header />
      <KeyboardAwareScrollContainer>
        <Box sx={{ ph: 's7', pb: 's6' }}>
          <Typography accessibilityRole="header" appearance="headline-75-02">
            {t('nestra.goals.editGoal.title')}
          </Typography>
        </Box>
        {!categories && <RetryCategories />}
        {vault && categories && <EditGoalForm vault={vault} categories={categories} />}
      </KeyboardAwareScrollContainer>
    </ContainerWhiteGrow>
  );
});
