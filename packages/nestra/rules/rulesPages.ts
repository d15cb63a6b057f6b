import type { Pages } from '@vantor/core/navigation';
import type { NestraParamList } from '#routes/NestraParamList.ts';
import { NestraPaths as Paths } from '#routes/NestraPaths.ts';
import { AddRulesPage } from './add-rules/AddRulesPage.tsx';
import { DeleteRulesPage } from './change/DeleteRulesPage.tsx';
import { EditRulesConfirmationPage } from './change/EditRulesConfirmationPage.tsx';
import { EditRulesPage } from './change/EditRulesPage.tsx';
import { SalaryPlanAmountPage } from './salary-plan/SalaryPlanAmountPage.tsx';
import { SalaryPlanPayDayPage } from './salary-plan/SalaryPlanPayDayPage.tsx';
import { SalaryPlanResumePage } from './salary-plan/SalaryPlanResumePage.tsx';
import { SchedulePlanAmountPage } from './schedule-plan/SchedulePlanAmountPage.tsx';
import { SchedulePlanFrequencyPage } from './schedule-plan/SchedulePlanFrequencyPage.tsx';
import { SchedulePlanResumePage } from './schedule-plan/SchedulePlanResumePage.tsx';

export const rulesPages = {
  [Paths.NESTRA_RULES_ADD_RULES]: () => AddRulesPage,
  [Paths.NESTRA_RULES_EDIT_RULES]: () => EditRulesPage,
  [Paths.NESTRA_RULES_EDIT_RULES_CONFIRMATION]: () => EditRulesConfirmationPage,
  [Paths.NESTRA_RULES_DELETE_RULES]: () => DeleteRulesPage,
  [Paths.NESTRA_RULES_SCHEDULE_PLAN_FREQUENCY]: () => SchedulePlanFrequencyPage,
  [Paths.NESTRA_RULES_SCHEDULE_PLAN_AMOUNT]: () => SchedulePlanAmountPage,
  [Paths.NESTRA_RULES_SCHEDULE_PLAN_RESUME]: () => SchedulePlanResumePage,
  [Paths.NESTRA_RULES_SALARY_PLAN_PAY_DAY]: () => SalaryPlanPayDayPage,
  [Paths.NESTRA_RULES_SALARY_PLAN_AMOUNT]: () => SalaryPlanAmountPage,
  [Paths.NESTRA_RULES_SALARY_PLAN_RESUME]: () => SalaryPlanResumePage,
} satisfies Pages<NestraParamList>;
