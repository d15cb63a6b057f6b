export { disassembleFloatValue, getSign } from './disassembleFloatValue.ts';
export { CurrencyConstants, formatPortugueseCurrency, toCurrency, UNKNOWN_AMOUNT } from './toCurrency.ts';
export { useCurrency, useCurrencyFormatter } from './useCurrencyFormatter.ts';
