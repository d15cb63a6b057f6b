import { listOf, listOfKnown, record } from '@vantor/core/answers';
import { given, isRecord } from '@vantor/core/utilities';
import { omit } from 'es-toolkit';
import * as v from 'valibot';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import { WidgetType } from '#enums/WidgetType.ts';
import { accounts } from './accounts.ts';
import { categoryDefinitions } from './categories.ts';
import { contextCycles, cyclesAggregate } from './cycles.ts';
import { flag, number } from './fields.ts';
import { sideEffectOperations } from './operations.ts';
import { transaction } from './transactions.ts';

const flags = {
  isOicActive: flag,
  isCustomerToOnBoard: flag,
  isDmmFirstUsageAfterSetup: flag,
  isToShowWalkThrough: flag,
  isToShowPrivacyModeMessage: flag,
  showBudgetModrawer: flag,
  isTransactionDetailFirstEntrance: flag,
  rateDmm: flag,
  isOffReCategorizationOfAllTransactions: flag,
  isForecastActive: flag,
  hasUsedBudgets: flag,
};

const customerAccounts = v.optional(accounts, { openBankingAccountsStatus: OpenBankingAccountsStatus.NoStatus });

const dashboard = record({
  action: v.literal(GetDmmAction.DASHBOARD),
  accounts: customerAccounts,
  ...flags,
  contextCycles,
  cyclesAggregates: v.optional(cyclesAggregate),
  categoryDefinitions: v.optional(categoryDefinitions),
  isOffPersonalizedCategories: flag,
  maximumNumberOfTags: number,
  offCycleTransactions: given(listOf(transaction)),
  widgets: given(record({ userWidgets: given(listOfKnown(WidgetType)), availableWidgets: given(listOfKnown(WidgetType)) })),
});
export type DmmDashboardReply = v.InferOutput<typeof dashboard>;

/** A day of the month. It is only proposed: without it the customer chooses one. */
const proposedDay = v.fallback(v.optional(v.pipe(v.number(), v.integer(), v.minValue(1), v.maxValue(31))), undefined);

/** During the setup, or while the dashboard is locked. */
const stage = record({
  action: v.enum(omit(GetDmmAction, ['DASHBOARD'])),
  accounts: customerAccounts,
  ...flags,
  paymentDay: v.optional(record({ paymentDay: proposedDay })),
});
export type DmmStageReply = v.InferOutput<typeof stage>;

export const dmmReply = record({
  payload: v.lazy((payload) => (isRecord(payload) && payload.action === GetDmmAction.DASHBOARD ? dashboard : stage)),
  sideEffectOperations,
});
export type GetDmmResponse = v.InferOutput<typeof dmmReply>;
