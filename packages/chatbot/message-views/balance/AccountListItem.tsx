import { Images } from '@component-factory/theme-aurelle/assets';
import { useFetch } from '@vantor/core/loading';
import { AccountImageHelper } from '@vantor/core/screen-kit/images';
import { GroupIdTypeEnum } from '#enums/GroupIdTypeEnum.ts';
import { type AccountBalance, readAmount } from '#messages/index.ts';
import { AccountBalanceItem } from './AccountBalanceItem.tsx';
import { CompactAccountItem } from './CompactAccountItem.tsx';
import type { BalanceExplainers } from './SeeBalanceAccountList.tsx';

interface AccountListItemProps extends BalanceExplainers {
  account: AccountBalance;
  pressable: boolean;
  isLast: boolean;
}

/** What can be spent. */
const amountToShowOf = (account: AccountBalance): number =>
  (account.groupIdType === GroupIdTypeEnum.Cards
    ? readAmount(account.authorizedBalanceDecimal, account.authorizedBalance)
    : readAmount(account.disponibleBalanceDecimal, account.disponibleBalance)) ?? 0;

export const AccountListItem = ({ pressable, account, ...item }: AccountListItemProps) => {
  const { data: image = Images.Logo } = useFetch(async () =>
    AccountImageHelper.getImage(await AccountImageHelper.feedAccountWithImage(account)),
  );
  const shown = { account, image, amountToShow: amountToShowOf(account) };
  return pressable ? <AccountBalanceItem {...item} {...shown} /> : <CompactAccountItem {...shown} />;
};
