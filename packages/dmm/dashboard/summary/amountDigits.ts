/** Both decimals. */
const DECIMALS = 2;
/** An amount of so many characters fits a card's line no more. */
const TOO_LONG = 12;
const LINE = 9;

/** The room that an amount takes. */
export const countDigits = (amount: number): number => String(Math.floor(amount)).length + DECIMALS;

export const needsTwoLines = (amount: number): boolean => countDigits(amount) >= TOO_LONG;

/** A long amount for two lines: a text for each, and what follows the second one, its last digit with the cents. */
export const splitAmount = (amount: number) => {
  const size = Math.abs(amount);
  const whole = String(Math.trunc(size)).replace(/\B(?=(\d{3})+$)/g, '.');
  return {
    first: `${amount < 0 ? '-' : ''}${whole.slice(0, LINE)}`,
    second: whole.slice(LINE, -1).replace(/^\./, ''),
    rest: size % 10,
  };
};
