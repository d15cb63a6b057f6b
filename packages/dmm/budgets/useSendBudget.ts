import { isEqual } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { useSelector, useStore } from 'react-redux';
import { toToastLabels } from '#commands/toastLabels.ts';
import { useCommand } from '#commands/useCommand.ts';
import type { CommandReply } from '#service/replies/operations.ts';
import type { BudgetRequest } from '#service/requests.ts';
import { DMMActions } from '#state/actions.ts';
import { getCurrentCycleId } from '#state/base/selectors.ts';
import { getAllBudgets, getCurrentBudget } from '#state/budgets/selectors.ts';
import type { DmmBudget } from '#state/budgets/types.ts';
import { getContextCycles } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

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

const isAsWished = (request: BudgetRequest, budget?: DmmBudget): boolean =>
  budget?.generalBudget === request.budgetAmount && isEqual(toAmounts(budget?.categoryBudgets), toAmounts(request.budgetCategory));

/** The cycles that have another budget, or none. */
const countLacking = (state: DmmRootState, request: BudgetRequest): number =>
  getContextCycles(state).ids.filter((id) => {
    const budget = getAllBudgets(state)?.find(({ cycleId }) => cycleId === id);
    return !isAsWished(request, budget);
  }).length;

/** Changes the budget. */
export const useSendBudget = () => {
  const { t } = useTranslation();
  const store = useStore<DmmRootState>();
  const cycleId = useSelector(getCurrentCycleId);
  const { run, isRunning } = useCommand();

  const sendBudget = ({ send, request, success, error, failure, onAccepted }: BudgetChange) => {
    const lacking = request.isToApplyToAllCycles ? countLacking(store.getState(), request) : 0;
    return run({
      concerns: ['budget'],
      kind: 'budget',
      isForAll: request.isToApplyToAllCycles,
      send: () => send(request),
      show: DMMActions.budgets.expectBudget({ cycleId, generalBudget: request.budgetAmount, categoryBudgets: request.budgetCategory }),
      isMade: (state) => isAsWished(request, getCurrentBudget(state)) && (lacking === 0 || countLacking(state, request) < lacking),
      toast: toToastLabels(success, error),
      failure,
      tryLater: t('DMM.budgets.createOverallBudget.toast.tryAgain'),
      onAccepted,
    });
  };
  return { sendBudget, isSending: isRunning };
};
