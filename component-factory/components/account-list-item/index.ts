export { AccountListItem } from './AccountListItem.tsx';
export { BalanceAmount, BalanceCurrency, IconToShowBalance, TextHiddenBalance } from './BalanceParts.tsx';
export { MiddleContentText } from './MiddleContentText.tsx';
export type { AccountBalance, AccountListItemProps, AccountListTextProps } from './types.ts';
