import { AmountState } from '#constants/AmountState.ts';

/** Where spending stands beside the average; less than half a cent apart is the same. */
export const getPerformanceAmountState = (differenceAmount: number): AmountState => {
  const cents = Math.round(differenceAmount * 100);
  if (cents > 0) return AmountState.ABOVE;
  return cents < 0 ? AmountState.BELOW : AmountState.SAME;
};
