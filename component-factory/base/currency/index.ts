export { disassembleFloatValue, getSign } from './disassembleFloatValue.ts';
export { CurrencyConstants, formatPortugueseCurrency, toCurrency } from './toCurrency.ts';
export { useCurrency, useCurrencyFormatter } from './useCurrencyFormatter.ts';
