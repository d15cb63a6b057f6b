import type { ElementSizeKey, TypographyColorLevel } from '@component-factory/base';
import { VERTICAL_BARS_MINIMUM_HEIGHT_PERCENTAGE as LOWEST } from './constants.ts';

/** The height of an amount's bar in per cent of the chart's, beside the largest amount. */
export const getSavingsPercentage = (amount: number, maxAmount: number): number =>
  maxAmount !== 0 && amount >= 0 ? (amount * (100 - LOWEST)) / maxAmount + LOWEST : LOWEST;

/** Which sentence tells of a difference to the month before. */
export const getTranslationKey = (difference: number) => {
  if (difference === 0) return 'sameValue';
  return difference > 0 ? 'moreValue' : 'lessValue';
};

export const getLabelColor = (isSelected: boolean): TypographyColorLevel => (isSelected ? 'primary' : 'neutralPrimary');

export const getTooltipTextSize = (amount: number): ElementSizeKey => (Math.abs(amount) < 1000 ? 'xxSmall' : 'xxxSmall');

export const getTooltipWidth = (amount: number): number => {
  const size = Math.abs(amount);
  if (size <= 10) return 81;
  if (size <= 100) return 91;
  return size <= 1000 ? 101 : 112;
};

/** The month, 1 to 12, that a number up to a year too high or too low stands for. */
export const normalizeMonth = (month: number): number => {
  if (month > 12) return month - 12;
  return month <= 0 ? month + 12 : month;
};

/** An amount's text in two, for those who write the cents smaller. */
export const getValueAndCents = (format: (amount: number) => string, amount?: number) => {
  if (!amount) return { value: '0', cents: '' };
  const [value = '', cents] = format(Math.abs(amount)).split(',');
  return { value, cents: cents === undefined ? '' : `,${cents}` };
};
