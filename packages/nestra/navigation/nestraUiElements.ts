import { mapValues } from 'es-toolkit';
import { NestraPaths as Paths } from '#routes/NestraPaths.ts';
import { type PageCatalogue, type PageName, pages } from './pages.ts';

type Names<Key extends string> = Readonly<Record<Key, PageName>>;
type Pages<Key extends string> = Readonly<Record<Key, PageCatalogue | undefined>>;

/** Each page is looked up when it is asked for. */
const pagesAt = <Key extends string>(names: Names<Key>): Pages<Key> =>
  Object.defineProperties(
    {} as Pages<Key>,
    mapValues(names, (name: PageName) => ({ enumerable: true, get: () => pages[name] })),
  );

const components = (name: PageName) => pagesAt({ components: name });

const decideLater = {
  decideLaterConfirmationTransfer: Paths.NESTRA_DECIDE_LATER_CONFIRMATION_TRANSFER,
  decideLaterConfirmationRecurringTransfer: Paths.NESTRA_DECIDE_LATER_CONFIRMATION_RECURRING_TRANSFER,
  decideLaterConclusion: Paths.NESTRA_DECIDE_LATER_CONCLUSION,
};

/** The flow's pages by area. Other modules know the keys as they stand, misspelt ones too. */
export const nestraUiElements = Object.assign(
  pagesAt({
    ...decideLater,
    manegeGoal: Paths.NESTRA_MANAGE_GOAL,
    termsAndConditions: Paths.NESTRA_TERMS_AND_CONDITIONS,
    transferDetails: Paths.NESTRA_TRANSFER_DETAILS,
    visualizationProfile: 'visualizationProfile',
  }),
  {
    onboarding: Object.assign(pagesAt({ termensAndConditions: Paths.NESTRA_TERMS_AND_CONDITIONS }), {
      stories: components(Paths.NESTRA_ONBOARDING_STORIES),
      start: components(Paths.NESTRA_ONBOARDING_START),
    }),
    accounts: components(Paths.NESTRA_VALIDATE_ACCOUNTS),
    faqs: pagesAt({ AllFaqs: Paths.NESTRA_FAQS, DetailFaq: Paths.NESTRA_DETAIL_FAQ }),
    blockingReasons: components(Paths.NESTRA_BLOCKING_REASONS),
    newGoal: Object.assign(pagesAt(decideLater), {
      nameImage: components(Paths.NESTRA_NEW_GOAL_NAME_IMAGE),
      amount: components(Paths.NESTRA_NEW_GOAL_AMOUNT),
      date: components(Paths.NESTRA_NEW_GOAL_DATE),
      categories: components(Paths.NESTRA_NEW_GOAL_CATEGORIES),
      conclusion: components(Paths.NESTRA_NEW_GOAL_CONCLUSION),
    }),
    dashboard: components(Paths.NESTRA_DASHBOARD),
    goals: pagesAt({ editGoal: Paths.NESTRA_GOALS_EDIT_GOAL }),
    emercencyFund: pagesAt({
      onboarding: Paths.NESTRA_EMERGENCY_FUND_ONBOARDING,
      edit: Paths.NESTRA_EMERGENCY_FUND_EDIT,
      spendingDefinition: Paths.NESTRA_EMERGENCY_FUND_SPENDING_DEFINITION,
      multiplierDefinition: Paths.NESTRA_EMERGENCY_FUND_MULTIPLIER_DEFINITION,
      increaseFund: Paths.NESTRA_EMERGENCY_FUND_INCREASE_FUND,
      confirmation: Paths.NESTRA_EMERGENCY_FUND_CONFIRMATION,
      confirmationRecurringTransfer: Paths.NESTRA_EMERGENCY_FUND_CONFIRMATION_RECURRING_TRANSFER,
    }),
    operations: {
      addMoneyAmount: components(Paths.NESTRA_OPERATIONS_ADD_MONEY_AMOUNT),
      addMoneyConfirmation: components(Paths.NESTRA_OPERATIONS_ADD_MONEY_CONFIRMATION),
      withdrawMoneyConfirmation: components(Paths.NESTRA_OPERATIONS_WITHDRAW_MONEY_CONFIRMATION),
      withdrawMoneyConclusion: components(Paths.NESTRA_OPERATIONS_WITHDRAW_MONEY_CONCLUSION),
      withdrawMoneyAccount: components(Paths.NESTRA_OPERATIONS_WITHDRAW_MONEY_ACCOUNT),
      withdrawMoneyAmount: components(Paths.NESTRA_OPERATIONS_WITHDRAW_MONEY_AMOUNT),
    },
    rules: {
      addRules: components(Paths.NESTRA_RULES_ADD_RULES),
      editRules: components(Paths.NESTRA_RULES_EDIT_RULES),
      deleteRules: components(Paths.NESTRA_RULES_DELETE_RULES),
      schedulePlanFrequency: components(Paths.NESTRA_RULES_SCHEDULE_PLAN_FREQUENCY),
      schedulePlanAmount: components(Paths.NESTRA_RULES_SCHEDULE_PLAN_AMOUNT),
      salaryPlanPayDay: components(Paths.NESTRA_RULES_SALARY_PLAN_PAY_DAY),
      salaryPlanAmount: components(Paths.NESTRA_RULES_SALARY_PLAN_AMOUNT),
      schedulePlanResume: components(Paths.NESTRA_RULES_SCHEDULE_PLAN_RESUME),
      salaryPlanResume: components(Paths.NESTRA_RULES_SALARY_PLAN_RESUME),
    },
    feedback: components(Paths.NESTRA_FEEDBACK),
  },
);
