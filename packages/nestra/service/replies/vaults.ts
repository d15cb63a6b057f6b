import { amount, date, id, known, knownBy, listOf, numeric, record, tellLosses } from '@vantor/core/answers';
import { given } from '@vantor/core/utilities';
import * as v from 'valibot';
import { ActivityType } from '#enums/ActivityType.ts';
import { DisclaimerType } from '#enums/DisclaimerType.ts';
import { ProfileType } from '#enums/ProfileType.ts';
import { RecurringSchedulePeriodicityType } from '#enums/RecurringSchedulePeriodicityType.ts';
import { RecurringScheduleRuleType } from '#enums/RecurringScheduleRuleType.ts';
import { VaultType } from '#enums/VaultType.ts';
import { WeekDayType } from '#enums/WeekDayType.ts';

// A vault is shown whatever is wrong with such fields.
const flag = given(v.boolean());
const text = given(v.string());
const number = given(v.number());
/** Money; absent where there is none. */
const sum = v.optional(amount);

const goalInformation = record({
  targetBalance: sum,
  targetDate: given(date),
  goalCompleted: flag,
  goalCompletedPercentage: number,
  /** Until the target date. */
  missingDays: number,
  targetDateOutDated: flag,
  /** An emergency fund's target, in months of expenses. */
  emergencyMultiplier: number,
  /** The customer hasn't seen the goal completed yet. */
  showGoalCompletedAnimation: flag,
});
export type GoalInformation = v.InferOutput<typeof goalInformation>;

/** A rule by which money moves into the vault by itself. */
const recurringScheduleTransfer = record({
  amount,
  ruleType: v.enum(RecurringScheduleRuleType),
  periodicity: v.enum(RecurringSchedulePeriodicityType),
  weekDay: known(WeekDayType),
  monthDay: number,
  currency: text,
  startDate: given(date),
});
export type RecurringScheduleTransfer = v.InferOutput<typeof recurringScheduleTransfer>;

/** A vault, by the service's own names. */
export const vault = record({
  id: numeric,
  customName: given(v.string(), ''),
  balance: v.optional(amount, Number.NaN),
  type: v.fallback(v.optional(v.enum(VaultType), VaultType.None), VaultType.None),
  /** The id of its category. */
  category: given(id),
  /** The customer's own picture; without one the vault shows its category's. */
  imageId: given(id),
  isGoal: given(v.boolean(), false),
  isTargetBalance: flag,
  isTargetDate: flag,
  goalInformation: given(goalInformation),
  /** Of an emergency fund. */
  monthlyExpenses: sum,
  order: number,
  /** Some answers write it as a text. */
  pendingEvents: given(v.pipe(v.union([v.number(), v.string()]), v.transform(Number), v.number())),
  totalUnseenTransactions: number,
  recurringScheduleTransfers: v.optional(listOf(recurringScheduleTransfer, knownBy('ruleType', RecurringScheduleRuleType)), []),
});
export type ServerVault = v.InferOutput<typeof vault>;

export const dashboardReply = tellLosses(
  record({
    vaults: v.optional(listOf(vault), []),
    /** The module's own mark: some of the vaults couldn't be read. */
    areVaultsMissing: flag,
    balance: v.optional(amount, Number.NaN),
    displayWalkthrough: flag,
    profileType: known(ProfileType),
    unseenCompletedGoalsVaultIds: given(listOf(numeric), []),
    isCustomVaultsLimited: given(v.boolean(), false),
    maxCustomVaults: given(v.number(), 0),
    numberOfCustomVaults: given(v.number(), 0),
  }),
  'vaults',
  { areVaultsMissing: true },
);
export type NestraDashboard = v.InferOutput<typeof dashboardReply>;

export const vaultListReply = record({ data: v.optional(listOf(vault), []) });

/** A vault is created once it has an id. */
export const createVaultReply = v.pipe(
  record({ vaultId: v.optional(numeric, 0), success: flag }),
  v.transform(({ vaultId, success }) => ({ vaultId, success: success === false ? false : vaultId > 0 || undefined })),
);

const category = record({
  id,
  name: v.optional(v.string(), ''),
  /** An address. */
  image: v.optional(v.string(), ''),
  order: number,
  /** Names for a new goal. */
  suggestions: v.optional(listOf(v.string()), []),
  /** The customer can choose it. */
  visible: v.optional(v.boolean(), false),
});
export type VaultCategory = v.InferOutput<typeof category>;
export const categoriesReply = record({ categories: v.optional(listOf(category), []) });
export type CategoriesReply = v.InferOutput<typeof categoriesReply>;

const disclaimer = record({
  type: v.enum(DisclaimerType),
  /** The vaults that show it. */
  vaults: v.optional(listOf(numeric), []),
  /** What the service is told when the customer closes it. */
  onCloseActivity: known(ActivityType),
});
export type VaultDisclaimer = v.InferOutput<typeof disclaimer>;
export const disclaimersReply = record({ disclaimers: v.optional(listOf(disclaimer, knownBy('type', DisclaimerType)), []) });
export type DisclaimersReply = v.InferOutput<typeof disclaimersReply>;

export const averageMonthlyExpensesReply = record({ averageMonthlyExpensesValue: number });
export type AverageMonthlyExpenses = v.InferOutput<typeof averageMonthlyExpensesReply>;
