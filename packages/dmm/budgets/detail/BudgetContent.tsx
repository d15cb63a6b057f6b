import { TryAgain } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { RequestState } from '#constants/RequestState.ts';
import { DMMActions } from '#state/actions.ts';
import { getCurrentBudget, selectHasCategoriesBudgetsForSelectedCycleId } from '#state/budgets/selectors.ts';
import { selectBudgetState } from '../figures/selectors.ts';
import { useTotalBudgetAmount } from '../figures/useTotalBudgetAmount.ts';
import { BudgetRing } from './BudgetRing.tsx';
import { BudgetCategoriesSection } from './cards/BudgetCategoriesSection.tsx';
import { SkeletonBudget } from './cards/SkeletonBudget.tsx';
import { CurrentCycleLink } from './CurrentCycleLink.tsx';
import { NoBudget } from './NoBudget.tsx';
import { BudgetCategoriesActions } from './sections/BudgetCategoriesActions.tsx';
import { GeneralBudgetDetail } from './sections/GeneralBudgetDetail.tsx';
import { useSelectedCycle } from './useSelectedCycle.ts';

interface BudgetContentProps {
  /** Opens what creates or changes the overall budget. */
  onEditGeneralBudget: () => void;
}

const { detailBudgetByCategoryCurrentCycle, detailBudgetCurrentCycle, detailGeneralBudgetCurrentCycle } = DmmFirebaseActionEventsCreators;

const Budget = ({ onEditGeneralBudget }: BudgetContentProps) => {
  const { isCurrentCycle } = useSelectedCycle();
  const { isGeneralBudgetCreated } = useTotalBudgetAmount();
  const hasCategoryBudgets = useSelector(selectHasCategoriesBudgetsForSelectedCycleId);
  const edit = () => {
    (hasCategoryBudgets ? detailBudgetCurrentCycle : detailGeneralBudgetCurrentCycle).editGeneralBudget();
    onEditGeneralBudget();
  };
  const create = () => {
    detailBudgetByCategoryCurrentCycle.createGeneralBudget();
    onEditGeneralBudget();
  };
  return (
    <>
      <BudgetRing onEditPress={edit} />
      <BudgetCategoriesSection />
      {isGeneralBudgetCreated && <GeneralBudgetDetail />}
      {hasCategoryBudgets && isCurrentCycle && (
        <BudgetCategoriesActions onPressCreateGeneralBudget={isGeneralBudgetCreated ? undefined : create} />
      )}
    </>
  );
};

/** The selected cycle's budget, or what stands in its place. */
export const BudgetContent = ({ onEditGeneralBudget }: BudgetContentProps) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const state = useSelector(selectBudgetState);
  const { isCurrentCycle } = useSelectedCycle();
  const { totalBudgetAmount } = useTotalBudgetAmount();
  const hasCurrentBudget = Boolean(useSelector(getCurrentBudget));
  const canLeadToCurrent = !isCurrentCycle && hasCurrentBudget;

  if (state === RequestState.LOADING) return <SkeletonBudget />;
  if (state === RequestState.ERROR) {
    return (
      <TryAgain
        text={t('DMM.budgets.generalBudgetDetail.failure')}
        label={t('DMM.tags.toasts.retryButton')}
        styles={{ flexGrow: 1, justifyContent: 'center' }}
        onPress={() => dispatch(DMMActions.budgets.getBudgetRequest())}
      />
    );
  }
  return (
    <>
      {totalBudgetAmount > 0 ? <Budget onEditGeneralBudget={onEditGeneralBudget} /> : <NoBudget />}
      {canLeadToCurrent && <CurrentCycleLink />}
    </>
  );
};
