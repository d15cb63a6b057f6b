/*
 * Shows a total in semi-strong type; undefined gives nothing, while 0 is shown.
 */
import { CompactAmount } from '../balance/CompactAmount.tsx';

export const AssetTotalAmount = ({ amount, currency }: { amount?: number; currency?: string }) =>
  amount === undefined ? null : <CompactAmount amount={amount} currency={currency} fontWeight="semiStrong" />;
