import { Box, type BoxProps } from '@component-factory/base';
import { fingerSlop } from '#finger-area/index.ts';
import { TextBlock } from '#text-block/index.ts';
import type { AccountBalance, AccountListVariant } from './types.ts';
import { useAccountList } from './useAccountList.ts';

type BalanceProps = {
  balance: AccountBalance;
  variant: AccountListVariant;
  isHidden: boolean;
  reveal: () => void;
  /** Whether screen readers find it by itself; inside of a row that can be pressed they don't. */
  accessible: boolean;
};

const SLOP = fingerSlop(24);

export const Balance = ({ balance, variant, isHidden, reveal, accessible }: BalanceProps) => {
  const { amount, currency, privacy, textModePrivacy, textBlockProps } = balance;
  const press: BoxProps | false = isHidden && {
    onPress: reveal,
    hitSlop: SLOP,
    accessibility: accessible ? { accessibilityRole: 'button' } : { native: { accessible } },
  };
  return (
    <Box {...press} styles={useAccountList().size.default.balance.containerProps}>
      <TextBlock.Currency
        size="xSmall"
        variant={variant}
        floatValue={amount}
        currency={currency}
        signed={amount < 0}
        hidden={privacy === undefined ? undefined : isHidden}
        {...textBlockProps}
        privacyLabel={textModePrivacy}
      />
    </Box>
  );
};
