import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { getRefreshingDMM, selectSelectedCycleId } from '#state/base/selectors.ts';
import { getCyclesAggregate } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

const { DMM_GENERAL_VIEW_DETAIL_RECEIVED, DMM_SPENDING_TOP_DETAIL, DMM_SPENDING_TOP_EMPTY_STATE } = DMMPaths;
type FigurePage = typeof DMM_GENERAL_VIEW_DETAIL_RECEIVED | typeof DMM_SPENDING_TOP_DETAIL | typeof DMM_SPENDING_TOP_EMPTY_STATE;

/** The dashboard's figures. */
export const DETAILS = { BALANCE: 'balance', RECEIVED: 'received', SPENT: 'spent' } as const;

/** The sums of a cycle, the selected one unless another is given; absent while they are read. */
export const selectCycleFigures = (state: DmmRootState, cycleId?: string | null) =>
  getRefreshingDMM(state) ? undefined : getCyclesAggregate(state).data[cycleId ?? selectSelectedCycleId(state)];

/** What came in and went out in a cycle, the selected one unless another is given, and where each leads. */
export const useDetailsData = (cycleId?: string | null) => {
  const { t } = useTranslation();
  const { navigate, canOpen } = useDmmNavigation();
  const cycle = useSelector((state: DmmRootState) => selectCycleFigures(state, cycleId));

  const opening = (page: FigurePage, report: () => void) =>
    cycle && canOpen(page)
      ? () => {
          report();
          navigate(page);
        }
      : undefined;
  const { income, spent } = DmmFirebaseActionEventsCreators.generalView;
  return {
    loading: !cycle,
    received: {
      id: DETAILS.RECEIVED,
      label: t('DMM.dashboard.generalView.cardsArea.received'),
      value: cycle?.incomeAmount ?? 0,
      onPress: opening(DMM_GENERAL_VIEW_DETAIL_RECEIVED, income),
    },
    spent: {
      id: DETAILS.SPENT,
      label: t('DMM.dashboard.generalView.cardsArea.spent'),
      value: cycle?.spentAmount ?? 0,
      onPress: opening(cycle?.spentAmount === 0 ? DMM_SPENDING_TOP_EMPTY_STATE : DMM_SPENDING_TOP_DETAIL, spent),
    },
  };
};
