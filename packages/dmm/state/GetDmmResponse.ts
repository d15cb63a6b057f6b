import type { GetDmmAction } from '#enums/GetDmmAction.ts';
import type { OperationEnum } from '#enums/OperationEnum.ts';
import type { SideEffectOperationParameterType } from '#enums/SideEffectOperationParameterType.ts';
import type { WidgetType } from '#enums/WidgetType.ts';
import type { AccountsReply } from './accounts/types.ts';
import type { CategoryDefinitionsReply } from './categories/types.ts';
import type { ContextCyclesReply, CyclesAggregateReply } from './cycles/types.ts';
import type { DmmTransaction } from './transactions/types.ts';

/** An operation that the server asks the app to run next. */
export interface SideEffectOperation {
  operation: OperationEnum;
  parameters: { name: SideEffectOperationParameterType; value: unknown }[];
}

interface DmmReplyFields {
  accounts: AccountsReply;
  isOicActive?: boolean;
  isCustomerToOnBoard?: boolean;
  isDmmFirstUsageAfterSetup?: boolean;
  isToShowWalkThrough?: boolean;
  isToShowPrivacyModeMessage?: boolean;
  showBudgetModrawer?: boolean;
  isTransactionDetailFirstEntrance?: boolean;
  rateDmm?: boolean;
  isOffReCategorizationOfAllTransactions?: boolean;
  isForecastActive?: boolean;
  hasUsedBudgets?: boolean;
}

/** A reply during the setup, or while the dashboard is locked. */
export interface DmmStageReply extends DmmReplyFields {
  action: Exclude<GetDmmAction, 'DASHBOARD'>;
  paymentDay?: { paymentDay?: number };
}

export interface DmmDashboardReply extends DmmReplyFields {
  action: 'DASHBOARD';
  contextCycles: ContextCyclesReply;
  cyclesAggregates?: CyclesAggregateReply;
  categoryDefinitions?: CategoryDefinitionsReply;
  isOffPersonalizedCategories?: boolean;
  maximumNumberOfTags?: number;
  offCycleTransactions?: DmmTransaction[];
  widgets?: { userWidgets?: WidgetType[]; availableWidgets?: WidgetType[] };
}

/** What the service knows of the customer when the finance manager opens. */
export interface GetDmmResponse {
  payload: DmmStageReply | DmmDashboardReply;
  sideEffectOperations?: SideEffectOperation[];
}
