import type { ReactNode } from 'react';
import { ComposedElement, type ComposedElementProps } from '#composed-element/index.ts';
import { Typography } from '#typography/index.ts';
import type { AccountListVariant } from './types.ts';
import { useAccountList } from './useAccountList.ts';

type Look = { variant?: AccountListVariant };

const createText =
  (part: 'amount' | 'currency' | 'textHiddenBalance') =>
  ({ variant = 'light', children }: Look & { children?: ReactNode }) => {
    const item = useAccountList();
    return (
      <Typography {...item.size.default.balance[part]} {...item[variant].balance[part]}>
        {children}
      </Typography>
    );
  };

export const BalanceAmount = createText('amount');
export const BalanceCurrency = createText('currency');
export const TextHiddenBalance = createText('textHiddenBalance');

/** The eye beside a hidden balance. */
export const IconToShowBalance = ({ variant = 'light', ...props }: Look & ComposedElementProps) => {
  const item = useAccountList();
  const { source, size } = item.size.default.balance.iconHiddenBalance;
  return <ComposedElement {...props} size={size} icon={{ source, svgProps: item[variant].balance.iconHiddenBalance }} />;
};
