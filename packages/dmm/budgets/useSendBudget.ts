import { isEqual } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { toToastLabels } from '#commands/toastLabels.ts';
import { useCommand } from '#commands/useCommand.ts';
import type { CommandReply } from '#service/replies/operations.ts';
import type { BudgetRequest } from '#service/requests.ts';
import { DMMActions } from '#state/actions.ts';
import { getCurrentCycleId } from '#state/base/selectors.ts';
import { getCurrentCategoryBudgets, getGeneralBudget } from '#state/budgets/selectors.ts';

interface BudgetChange {
  /** Creates or updates the current cycle's budget. */
  send: (request: BudgetRequest) => Promise<CommandReply>;
  /** The whole budget: what it leaves out has none. */
  request: BudgetRequest;
  /** Keys of texts: how the change ended. */
  success: string;
  error: string;
  /** The service didn't take it; translated. */
  failure: string;
  /** `isInFront` is false when the customer has left the page. */
  onAccepted?: (isInFront: boolean) => void;
}

const toAmounts = (budgets: BudgetRequest['budgetCategory'] = []) =>
  Object.fromEntries(budgets.map(({ categoryId, amount }) => [categoryId, amount]));

/** Changes the budget. */
export const useSendBudget = () => {
  const { t } = useTranslation();
  const cycleId = useSelector(getCurrentCycleId);
  const { run, isRunning } = useCommand();

  const sendBudget = ({ send, request, success, error, failure, onAccepted }: BudgetChange) =>
    run({
      concerns: ['budget'],
      kind: 'budget',
      isForAll: request.isToApplyToAllCycles,
      send: () => send(request),
      show: DMMActions.budgets.expectBudget({ cycleId, generalBudget: request.budgetAmount, categoryBudgets: request.budgetCategory }),
      isMade: (state) =>
        getGeneralBudget(state) === request.budgetAmount &&
        isEqual(toAmounts(getCurrentCategoryBudgets(state)), toAmounts(request.budgetCategory)),
      toast: toToastLabels(success, error),
      failure,
      tryLater: t('DMM.budgets.createOverallBudget.toast.tryAgain'),
      onAccepted,
    });
  return { sendBudget, isSending: isRunning };
};
