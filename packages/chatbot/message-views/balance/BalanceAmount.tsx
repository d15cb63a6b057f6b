import { TextBlock } from '@component-factory/components';

/** A balance; one below zero carries its sign. */
export const BalanceAmount = ({ amount, currency = 'EUR' }: { amount: number; currency?: string }) => (
  <TextBlock content={{ type: 'values', size: 'xxSmall', floatValue: amount, signed: amount < 0, suffix: currency }} />
);
