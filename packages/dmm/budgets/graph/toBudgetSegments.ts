import { round } from 'es-toolkit';

export type BudgetColor = 'exceeded' | 'nearLimit' | 'available' | 'spent' | 'upcoming';

export interface BudgetFigures {
  spent: number;
  /** The budget. */
  totalAmount: number;
  /** Of either sign; absent while it isn't known. */
  upcomingAmount?: number;
}

interface Segment {
  weight: number;
  color: BudgetColor;
}

/** Per cent of a budget from which its end is near. */
const NEAR_LIMIT = 90;

// All is compared in whole cents: sums of amounts carry smaller errors.
export const hasExceededBudget = ({ spent, totalAmount }: BudgetFigures) => round(spent - totalAmount, 2) > 0;
export const isNearBudgetLimit = (figures: BudgetFigures) =>
  !hasExceededBudget(figures) && (figures.spent / figures.totalAmount) * 100 >= NEAR_LIMIT;

const toSegments = (figures: BudgetFigures): Segment[] => {
  const { spent, totalAmount, upcomingAmount = 0 } = figures;
  const upcoming: Segment = { weight: Math.abs(upcomingAmount), color: 'upcoming' };
  if (hasExceededBudget(figures)) return [{ weight: spent - totalAmount, color: 'exceeded' }, upcoming];
  return [
    { weight: spent, color: 'spent' },
    upcoming,
    { weight: totalAmount - Math.max(spent, 0) - upcoming.weight, color: isNearBudgetLimit(figures) ? 'nearLimit' : 'available' },
  ];
};

/** The parts of a budget's ring, clockwise; a budget without any is one part. */
export const toBudgetSegments = (figures: BudgetFigures): Segment[] => {
  const segments = toSegments(figures).filter(({ weight }) => round(weight, 2) > 0);
  return segments.length > 0 ? segments : [{ weight: 1, color: 'spent' }];
};
