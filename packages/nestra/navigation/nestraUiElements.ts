import { namePages } from '@vantor/core/navigation';
import { NestraPaths as Paths } from '#routes/NestraPaths.ts';
import { pages } from './pages.ts';

/** A page's module, as others know it: its component by name. */
const page = <Name extends string>(name: Name, route: keyof typeof pages) =>
  namePages(pages, { [name]: route } as Record<Name, typeof route>);
const components = <Name extends string>(name: Name, route: keyof typeof pages) => ({ components: page(name, route) });

const termsAndConditions = page('TermsAndConditionsPage', Paths.NESTRA_TERMS_AND_CONDITIONS);
const decideLater = {
  decideLaterConfirmationTransfer: page('DecideLaterConfirmationTransferPage', Paths.NESTRA_DECIDE_LATER_CONFIRMATION_TRANSFER),
  decideLaterConfirmationRecurringTransfer: page(
    'DecideLaterConfirmationRecurringTransferPage',
    Paths.NESTRA_DECIDE_LATER_CONFIRMATION_RECURRING_TRANSFER,
  ),
  decideLaterConclusion: page('DecideLaterConclusionPage', Paths.NESTRA_DECIDE_LATER_CONCLUSION),
};

/** The flow's pages by area. Other modules know the keys as they stand, misspelt ones too. */
export const nestraUiElements = {
  ...decideLater,
  manegeGoal: page('ManageGoalPage', Paths.NESTRA_MANAGE_GOAL),
  termsAndConditions,
  transferDetails: page('TransferDetailsPage', Paths.NESTRA_TRANSFER_DETAILS),
  visualizationProfile: page('VisualizationProfile', 'visualizationProfile'),
  onboarding: {
    stories: components('StoriesPage', Paths.NESTRA_ONBOARDING_STORIES),
    start: components('StartPage', Paths.NESTRA_ONBOARDING_START),
    termensAndConditions: termsAndConditions,
  },
  accounts: components('ValidateAccountsPage', Paths.NESTRA_VALIDATE_ACCOUNTS),
  faqs: { AllFaqs: page('FaqsPage', Paths.NESTRA_FAQS), DetailFaq: page('DetailFaqPage', Paths.NESTRA_DETAIL_FAQ) },
  blockingReasons: components('BlockingReasonsPage', Paths.NESTRA_BLOCKING_REASONS),
  newGoal: {
    ...decideLater,
    nameImage: components('NameImagePage', Paths.NESTRA_NEW_GOAL_NAME_IMAGE),
    amount: components('AmountPage', Paths.NESTRA_NEW_GOAL_AMOUNT),
    date: components('NewGoalDate', Paths.NESTRA_NEW_GOAL_DATE),
    categories: components('CategoriesPage', Paths.NESTRA_NEW_GOAL_CATEGORIES),
    conclusion: components('ConclusionPage', Paths.NESTRA_NEW_GOAL_CONCLUSION),
  },
  dashboard: components('DashboardPage', Paths.NESTRA_DASHBOARD),
  goals: { editGoal: page('EditGoalPage', Paths.NESTRA_GOALS_EDIT_GOAL) },
  emercencyFund: {
    onboarding: page('OnboardingPage', Paths.NESTRA_EMERGENCY_FUND_ONBOARDING),
    edit: page('EditEmergencyFundPage', Paths.NESTRA_EMERGENCY_FUND_EDIT),
    spendingDefinition: page('SpendingDefinitionPage', Paths.NESTRA_EMERGENCY_FUND_SPENDING_DEFINITION),
    multiplierDefinition: page('MultiplierDefinitionPage', Paths.NESTRA_EMERGENCY_FUND_MULTIPLIER_DEFINITION),
    increaseFund: page('IncreaseFundPage', Paths.NESTRA_EMERGENCY_FUND_INCREASE_FUND),
    confirmation: page('ConfirmationPage', Paths.NESTRA_EMERGENCY_FUND_CONFIRMATION),
    confirmationRecurringTransfer: page(
      'EmergencyFundConfirmationRecurringTransferPage',
      Paths.NESTRA_EMERGENCY_FUND_CONFIRMATION_RECURRING_TRANSFER,
    ),
  },
  operations: {
    addMoneyAmount: components('AddMoneyAmountPage', Paths.NESTRA_OPERATIONS_ADD_MONEY_AMOUNT),
    addMoneyConfirmation: components('AddMoneyConfirmationPage', Paths.NESTRA_OPERATIONS_ADD_MONEY_CONFIRMATION),
    withdrawMoneyConfirmation: components('WithdrawMoneyConfirmationPage', Paths.NESTRA_OPERATIONS_WITHDRAW_MONEY_CONFIRMATION),
    withdrawMoneyConclusion: components('WithdrawMoneyConclusionPage', Paths.NESTRA_OPERATIONS_WITHDRAW_MONEY_CONCLUSION),
    withdrawMoneyAccount: components('WithdrawMoneyAccountPage', Paths.NESTRA_OPERATIONS_WITHDRAW_MONEY_ACCOUNT),
    withdrawMoneyAmount: components('WithdrawMoneyAmountPage', Paths.NESTRA_OPERATIONS_WITHDRAW_MONEY_AMOUNT),
  },
  rules: {
    addRules: components('AddRulesPage', Paths.NESTRA_RULES_ADD_RULES),
    editRules: {
      components: namePages(pages, {
        EditRulesPage: Paths.NESTRA_RULES_EDIT_RULES,
        EditRulesConfirmationPage: Paths.NESTRA_RULES_EDIT_RULES_CONFIRMATION,
      }),
    },
    deleteRules: components('DeleteRulesPage', Paths.NESTRA_RULES_DELETE_RULES),
    schedulePlanFrequency: components('SchedulePlanFrequencyPage', Paths.NESTRA_RULES_SCHEDULE_PLAN_FREQUENCY),
    schedulePlanAmount: components('SchedulePlanAmountPage', Paths.NESTRA_RULES_SCHEDULE_PLAN_AMOUNT),
    salaryPlanPayDay: components('SalaryPlanPayDayPage', Paths.NESTRA_RULES_SALARY_PLAN_PAY_DAY),
    salaryPlanAmount: components('SalaryPlanAmountPage', Paths.NESTRA_RULES_SALARY_PLAN_AMOUNT),
    schedulePlanResume: components('SchedulePlanResumePage', Paths.NESTRA_RULES_SCHEDULE_PLAN_RESUME),
    salaryPlanResume: components('SalaryPlanResumePage', Paths.NESTRA_RULES_SALARY_PLAN_RESUME),
  },
  feedback: components('FeedbackPage', Paths.NESTRA_FEEDBACK),
};
