import { Link } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { getCurrentCategoryBudgets, getGeneralBudget } from '#state/budgets/selectors.ts';

interface AverageLinkProps {
  /** The field has it already. */
  isUsed: boolean;
  onPress: () => void;
}

const { createGeneralBudget, detailGeneralBudgetCurrentCycle, editBudgetByCategory } = DmmFirebaseActionEventsCreators;

/** Takes the average as the budget's amount. */
export const AverageLink = ({ isUsed, onPress }: AverageLinkProps) => {
  const { t } = useTranslation();
  const hasCategoryBudgets = useSelector(getCurrentCategoryBudgets).length > 0;
  const hasGeneralBudget = Boolean(useSelector(getGeneralBudget));
  const report = () => {
    if (hasCategoryBudgets) editBudgetByCategory.useAverage();
    else if (hasGeneralBudget) detailGeneralBudgetCurrentCycle.useAverage();
    else createGeneralBudget.useAverage();
  };
  return (
    <Link
      size="medium"
      middleContent={t('DMM.budgets.createOverallBudget.input.useAverage')}
      disabled={isUsed}
      onPress={() => {
        onPress();
        report();
      }}
    />
  );
};
