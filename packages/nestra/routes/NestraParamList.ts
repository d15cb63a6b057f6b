import type { ImageSource } from '@component-factory/base';
import type { RawId } from '@vantor/core/answers';
import type { FrequencyType } from '#enums/FrequencyType.ts';
import type { Faq, MoneySlot, RecurringScheduleTransfer, VaultEvent } from '#records/types.ts';
import type { CalculateSuggestions, TransferSimulationInformation } from '#service/replies/index.ts';
import type { NestraPaths as Paths } from './NestraPaths.ts';

interface NewGoal {
  newGoalName: string;
  newGoalAmount?: number;
  /** An ISO text. */
  newGoalDate?: string | null;
}

/** What the customer has said of a rule so far. */
export interface RuleStepParams {
  amount?: number;
  frequency?: FrequencyType;
  /** The first transfer's day, as an ISO text. */
  date?: string | null;
}

/** Of a scheduled plan. */
export type PlanFrequency = Exclude<FrequencyType, 'SALARY'>;

/** All that the customer says of a rule. */
export interface RuleChoice {
  amount: number;
  frequency: FrequencyType;
  /** The first transfer's day, as an ISO text. */
  date: string;
}

interface Transfer {
  source: MoneySlot;
  destination: MoneySlot;
  transferSimulationInformation: TransferSimulationInformation;
}

/** Each page of the flow with what it is opened with. */
export type NestraParamList = {
  // The start
  [Paths.NESTRA_ONBOARDING_NAVIGATION]: undefined;
  [Paths.NESTRA_ONBOARDING_STORIES]: undefined;
  [Paths.NESTRA_ONBOARDING_START]: undefined;
  [Paths.NESTRA_BLOCKING_REASONS]: { blockingReason: string };
  [Paths.NESTRA_VALIDATE_ACCOUNTS]: undefined;
  [Paths.NESTRA_TERMS_AND_CONDITIONS]: undefined;

  // The dashboard and its help
  /** The first time, it explains the vaults. */
  [Paths.NESTRA_DASHBOARD]: { isFirstTime?: boolean } | undefined;
  [Paths.NESTRA_WALKTHROUGH]: undefined;
  [Paths.NESTRA_FEEDBACK]: undefined;
  /** With the id of a topic. */
  [Paths.NESTRA_FAQS]: { selectedFaqCategory?: string } | undefined;
  [Paths.NESTRA_DETAIL_FAQ]: { faqQA: Faq };

  // Goals
  [Paths.NESTRA_NEW_GOAL_CATEGORIES]: undefined;
  [Paths.NESTRA_NEW_GOAL_NAME_IMAGE]: undefined;
  [Paths.NESTRA_NEW_GOAL_AMOUNT]: Pick<NewGoal, 'newGoalName'>;
  [Paths.NESTRA_NEW_GOAL_DATE]: Pick<NewGoal, 'newGoalName' | 'newGoalAmount'>;
  [Paths.NESTRA_NEW_GOAL_CONCLUSION]: NewGoal;
  [Paths.NESTRA_GOALS_EDIT_GOAL]: undefined;
  [Paths.NESTRA_MANAGE_GOAL]: { toastMessage?: string; animationTransferProps?: { playAnimation: boolean } } | undefined;
  [Paths.NESTRA_TRANSFER_DETAILS]: { item: VaultEvent };
  [Paths.NESTRA_DECIDE_LATER_CONFIRMATION_TRANSFER]: {
    name: string;
    category: string;
    transferInformation: TransferSimulationInformation;
  };
  [Paths.NESTRA_DECIDE_LATER_CONFIRMATION_RECURRING_TRANSFER]: RuleChoice & { name: string };
  [Paths.NESTRA_DECIDE_LATER_CONCLUSION]: RuleStepParams & { name: string };

  // The emergency fund
  [Paths.NESTRA_EMERGENCY_FUND_ONBOARDING]: undefined;
  /** The page that changes the expenses hands them back as `monthlyExpenses`. */
  [Paths.NESTRA_EMERGENCY_FUND_EDIT]: { spendingsMultiplier?: number; monthlyExpenses?: number } | undefined;
  /** While the fund is being edited, its page gets the amount. */
  [Paths.NESTRA_EMERGENCY_FUND_SPENDING_DEFINITION]: { value?: number; isEditing?: boolean } | undefined;
  [Paths.NESTRA_EMERGENCY_FUND_MULTIPLIER_DEFINITION]: { monthlyExpenses: number };
  [Paths.NESTRA_EMERGENCY_FUND_INCREASE_FUND]: { emergencyFundGoal: number };
  [Paths.NESTRA_EMERGENCY_FUND_CONFIRMATION]: Transfer;
  [Paths.NESTRA_EMERGENCY_FUND_CONFIRMATION_RECURRING_TRANSFER]: RuleChoice;

  // Money that moves once
  [Paths.NESTRA_OPERATIONS_ADD_MONEY_AMOUNT]: { amount?: number } | undefined;
  [Paths.NESTRA_OPERATIONS_ADD_MONEY_CONFIRMATION]: Transfer;
  [Paths.NESTRA_OPERATIONS_WITHDRAW_MONEY_AMOUNT]: undefined;
  [Paths.NESTRA_OPERATIONS_WITHDRAW_MONEY_ACCOUNT]: { withdrawMoney: number };
  [Paths.NESTRA_OPERATIONS_WITHDRAW_MONEY_CONFIRMATION]: Transfer;
  [Paths.NESTRA_OPERATIONS_WITHDRAW_MONEY_CONCLUSION]: {
    idTransfer?: RawId;
    /** Its name. */
    destination: string;
    sourceImage?: ImageSource;
    destinationImage?: ImageSource;
    transferSimulationInformation: TransferSimulationInformation;
  };

  // Rules
  /** With what the service suggests, the months that it reckons with, and the goal's date. */
  [Paths.NESTRA_RULES_ADD_RULES]: { needValue?: CalculateSuggestions; monthPeriod?: number; targetDate?: string } | undefined;
  [Paths.NESTRA_RULES_EDIT_RULES]: { rule: RecurringScheduleTransfer };
  [Paths.NESTRA_RULES_EDIT_RULES_CONFIRMATION]: { rule: RecurringScheduleTransfer; amount: number };
  [Paths.NESTRA_RULES_DELETE_RULES]: { rule: RecurringScheduleTransfer };
  [Paths.NESTRA_RULES_SCHEDULE_PLAN_FREQUENCY]: (RuleStepParams & { frequency?: PlanFrequency }) | undefined;
  [Paths.NESTRA_RULES_SCHEDULE_PLAN_AMOUNT]: Omit<RuleChoice, 'amount'> & { amount?: number };
  [Paths.NESTRA_RULES_SCHEDULE_PLAN_RESUME]: RuleChoice;
  [Paths.NESTRA_RULES_SALARY_PLAN_PAY_DAY]: undefined;
  [Paths.NESTRA_RULES_SALARY_PLAN_AMOUNT]: Pick<RuleChoice, 'date'>;
  [Paths.NESTRA_RULES_SALARY_PLAN_RESUME]: RuleChoice;
};

export type NestraRoute = keyof NestraParamList;
