import { AmountState } from '#constants/AmountState.ts';

/** Where spending stands beside the average, if that is known; less than half a cent apart is the same. */
export const getPerformanceAmountState = (differenceAmount: number): AmountState | undefined => {
  if (Number.isNaN(differenceAmount)) return undefined;
  const cents = Math.round(differenceAmount * 100);
  if (cents > 0) return AmountState.ABOVE;
  return cents < 0 ? AmountState.BELOW : AmountState.SAME;
};
