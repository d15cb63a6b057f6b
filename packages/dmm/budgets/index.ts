export { BudgetGraph } from './graph/BudgetGraph.tsx';
export { BottomSheetModrawer } from './promotion/BottomSheetModrawer.tsx';
