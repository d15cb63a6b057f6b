import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import type { CommandReply } from '#service/replies/operations.ts';
import type { BudgetRequest } from '#service/requests.ts';
import { DMMActions } from '#state/actions.ts';
import { getCurrentCycleId } from '#state/base/selectors.ts';
import { toToastLabels } from '#toasts/toToastLabels.ts';
import { useCommand } from '#toasts/useCommand.ts';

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
  onRefused?: () => void;
}

const { budgets } = DMMActions;

/** Changes the budget: it shows at once, and as it was again if the service can't make the change. */
export const useSendBudget = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const cycleId = useSelector(getCurrentCycleId);
  const { run, isRunning } = useCommand();

  const sendBudget = ({ send, request, success, error, failure, onAccepted, onRefused }: BudgetChange) =>
    run(() => send(request), {
      toast: toToastLabels(success, error),
      failure,
      tryLater: t('DMM.budgets.createOverallBudget.toast.tryAgain'),
      onAccepted: (isInFront, runningChange) => {
        const { budgetAmount: generalBudget, budgetCategory: categoryBudgets } = request;
        dispatch(budgets.expectBudget({ cycleId, generalBudget, categoryBudgets, runningChange }));
        onAccepted?.(isInFront);
      },
      onRefused: () => {
        onRefused?.();
        // It may have been made all the same.
        dispatch(budgets.getBudgetRequest());
      },
    });
  return { sendBudget, isSending: isRunning };
};
