import { createLook } from '@vantor/core/screen-kit';
import { AccountImageHelper } from '@vantor/core/screen-kit/images';
import { formatAccountNumber } from '@vantor/core/utilities';
import { AccountsDrawerList, type AccountsDrawerProps } from './AccountsDrawerList.tsx';
import { shownAmountOf } from './shownAmountOf.ts';
import { useBalanceLook } from './useBalanceLook.ts';

const useLook = createLook({ tvq: { hasNumber: true }, qx: { hasNumber: false } });

/** Current accounts with what they hold, one of which can be chosen. */
export const AccountsDrawer = ({ privacy, ...props }: AccountsDrawerProps) => {
  const { hasNumber } = useLook();
  const balance = useBalanceLook();
  return (
    <AccountsDrawerList
      {...props}
      rowOf={(account) => ({
        profile: { image: { size: 'large', source: AccountImageHelper.getImage(account) } },
        middleContent: {
          title: { text: account.name },
          accountNumber: hasNumber ? { text: formatAccountNumber(account.accountNumber) } : undefined,
        },
        balance: { ...balance, privacy, amount: shownAmountOf(account), currency: account.currency },
      })}
    />
  );
};
