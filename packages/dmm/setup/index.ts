export { AccountsPage } from './accounts/AccountsPage.tsx';
export { BudgetCard } from './pictures/BudgetCard.tsx';
export { BudgetsStory } from './pictures/BudgetsStory.tsx';
export { PaymentsCard } from './pictures/PaymentsCard.tsx';
export { PaymentsStory } from './pictures/PaymentsStory.tsx';
export { PerformanceCard } from './pictures/PerformanceCard.tsx';
export { SpendingStory } from './pictures/SpendingStory.tsx';
export { TopSpendingCard } from './pictures/TopSpendingCard.tsx';
