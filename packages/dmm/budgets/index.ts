export { BudgetGraph } from './graph/BudgetGraph.tsx';
