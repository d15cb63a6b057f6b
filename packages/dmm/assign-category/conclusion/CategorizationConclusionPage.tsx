/*
 * Closes a run of categorization with a title and, when closed cycles still have uncategorized
 * transactions, a card that starts the next run. The counts come from the store through one hook;
 * the total picks the title and the screen event, while the count of closed cycles decides about
 * the card. The page is left by the button, by going back or through the card. The first two share
 * one handler, so they log and navigate alike.
 */
import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow, usePreventBack } from '@vantor/core/screen-kit';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { ButtonApp } from '#components/button-app/ButtonApp.tsx';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { DMMActions } from '#state/actions.ts';
import { useUncategorizedTransactionsCount } from '#widgets/categorization/useUncategorizedTransactionsCount.ts';
import { TransactionsOfPreviousCyclesCard } from './TransactionsOfPreviousCyclesCard.tsx';

const events = DmmFirebaseActionEventsCreators.categorizationComplete;

/** The last transaction of a run has its category. What other cycles still have can follow at once. */
export const CategorizationConclusionPage = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useDmmNavigation();
  const { params } = useRouteDMM<typeof DMMPaths.DMM_CATEGORIZATION_CONCLUSION>();
  // The two counts answer different questions. With 2 left in the current cycle and none before
  // it, the total is 2 and countBefore is 0, so the title speaks of this cycle only and no card is
  // shown.
  const {
    totalNumberOfUncategorizedTransactions: total,
    uncategorizedTransactionsOnClosedCycles: countBefore,
    cyclesWithUncategorizedTransactions: cycleIds,
  } = useUncategorizedTransactionsCount();
  const isAllDone = total === 0;

  // Goes to the dashboard and not one page back, and logs the leave event whichever way the
  // customer goes.
  const leave = () => {
    events.leave();
    navigate(DMMPaths.DMM_DASHBOARD);
  };
  // Starts another run on the cycles the hook listed at the last render. The new run is told to
  // end on this page again, so the customer can go through it repeatedly.
  const goOn = () => {
    events.continue();
    navigate(DMMPaths.DMM_ASSIGN_CATEGORY, { cycleIds, isCaroussel: true, shouldGoToConclusionAfterCategorization: true });
    // Clears the run that has just ended, by the ids it passed in the route's params. Without
    // params the list is empty.
    dispatch(DMMActions.transactions.clearCurrentCategorization(params?.allTransactions ?? []));
  };
  usePreventBack({ onBackAction: leave }); // the page below has nothing left to do
  // Logs a screen view each time the page gains focus, and again if isAllDone changes while it is
  // in front. The callback has to be memoized, as a new function on each render would run the
  // effect and log the event every time.
  useFocusEffect(
    useCallback(() => {
      if (isAllDone) DmmFirebaseScreenEventsCreators.allCategorizationComplete();
      else DmmFirebaseScreenEventsCreators.categorizationComplete();
    }, [isAllDone]),
  );
  return (
    <ContainerWhiteGrow>
      <Box styles={{ flex: 1, flexDirection: 'column' }}>
        <Box styles={{ flexDirection: 'column', marginTop: '30%' }} sx={{ mh: 's7', pr: 's6', mb: 's8' }}>
          <Typography accessibilityRole="header" appearance="headline-75-02">
            {t('DMM.categorization.conclusion.title.hurray')}
          </Typography>
          <Typography appearance="headline-75-04">
            {t(`DMM.categorization.conclusion.title.${isAllDone ? 'allCategorized' : 'allCategorizedOnThisCycle'}`)}
          </Typography>
        </Box>
        {countBefore > 0 && <TransactionsOfPreviousCyclesCard nrOfUncategorizedTransactions={countBefore} onPress={goOn} />}
      </Box>
      <Box sx={{ pb: 's2' }} styles={{ width: '100%' }}>
        <ButtonApp fixedWidth onPress={leave}>
          {t('DMM.categorization.conclusion.button')}
        </ButtonApp>
      </Box>
    </ContainerWhiteGrow>
  );
};
