import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { WidgetType } from '#enums/WidgetType.ts';
import type { DmmDashboardReply, DmmStageReply, GetDmmResponse } from '#state/GetDmmResponse.ts';
import { list, listOfKnown, oneOf, optional, type Reader, record } from '../readers.ts';
import { accounts } from './accounts.ts';
import { categoryDefinitions } from './categories.ts';
import { contextCycles, cyclesAggregate } from './cycles.ts';
import { sideEffectOperations } from './operations.ts';
import { transaction } from './transactions.ts';

const action = record<{ action: GetDmmAction }>({ action: oneOf(GetDmmAction) });
const stage = record<DmmStageReply>({ accounts });
const dashboard = record<DmmDashboardReply>({
  accounts,
  contextCycles,
  cyclesAggregates: optional(cyclesAggregate),
  categoryDefinitions: optional(categoryDefinitions),
  offCycleTransactions: optional(list(transaction)),
  widgets: optional(
    record<NonNullable<DmmDashboardReply['widgets']>>({
      userWidgets: optional(listOfKnown(WidgetType)),
      availableWidgets: optional(listOfKnown(WidgetType)),
    }),
  ),
});

const payload: Reader<GetDmmResponse['payload']> = (value, name) =>
  action(value, name).action === GetDmmAction.DASHBOARD ? dashboard(value, name) : stage(value, name);

export const dmmReply = record<GetDmmResponse>({ payload, sideEffectOperations });
