import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMService } from '#service/DMMService.ts';
import type { BudgetRequest } from '#service/requests.ts';
import { getAllBudgets } from '#state/budgets/selectors.ts';
import { useNotificationChoice } from '../fields/useNotificationChoice.ts';
import { useSendBudget } from '../useSendBudget.ts';

/** The pages that create a budget: the keys of their texts and events, and the event of the page that follows. */
const pages = {
  general: { texts: 'createOverallBudget', events: 'createGeneralBudget', next: 'detailGeneralBudgetCurrentCycle' },
  byCategory: { texts: 'createBudgetByCategory', events: 'createBudgetByCategory', next: 'detailBudgetByCategoryCurrentCycle' },
} as const;

/** Creates a budget and leads to it. */
export const useCreateBudget = (kind: keyof typeof pages) => {
  const { t } = useTranslation();
  const { openAboveDashboard } = useDmmNavigation();
  const hasBudgets = Boolean(useSelector(getAllBudgets)?.length);
  const { sendBudget, isSending } = useSendBudget();
  const [isCreated, setIsCreated] = useState(false);
  const { texts, events, next } = pages[kind];
  const { notification, applyChoice } = useNotificationChoice(DmmFirebaseActionEventsCreators[events].activeNotifications);

  const create = (budget: Omit<BudgetRequest, 'isToApplyToAllCycles'>) =>
    sendBudget({
      send: DMMService.createBudget,
      request: { ...budget, isToApplyToAllCycles: !hasBudgets },
      success: `DMM.budgets.${texts}.toast.success`,
      error: `DMM.budgets.${texts}.toast.error`,
      failure: t('DMM.budgets.createOverallBudget.toast.error'),
      onAccepted: (isInFront) => {
        applyChoice();
        if (!isInFront) return;
        setIsCreated(true);
        openAboveDashboard(DMMPaths.DMM_BUDGET_DETAIL, {});
        DmmFirebaseScreenEventsCreators[next]();
      },
    });
  return { create, isCreating: isSending || isCreated, notification };
};
