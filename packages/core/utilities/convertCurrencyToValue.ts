/** Whole amounts in groups, such as "1.234": amounts have no three decimals. */
const GROUPED = /^[1-9]\d{0,2}([.,])\d{3}(?:\1\d{3})*$/;

/** Reads an amount written in either notation, with or without a currency; nothing where no amount is. */
export const convertCurrencyToValue = (amount: string | number | undefined): number | undefined => {
  if (typeof amount !== 'string') return amount;
  const digits = amount.replace(/[^\d.,]|[.,]$/g, '');
  if (!/\d/.test(digits)) return undefined;
  const separator = GROUPED.test(digits) ? -1 : digits.search(/[.,]\d*$/);
  const [whole, decimals] = separator < 0 ? [digits, ''] : [digits.slice(0, separator), digits.slice(separator + 1)];
  const value = Number(`${whole.replace(/\D/g, '')}.${decimals}`);
  return /^\D*[-−]/.test(amount) ? -value : value;
};
