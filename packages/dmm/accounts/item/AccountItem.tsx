import { Refresh } from '@component-factory/icons/aurelle';
import { Refresh as RefreshQx } from '@component-factory/icons/solenne';
import { withMultiApp } from '@vantor/core/screen-kit';
import { memo } from 'react';
import { useSelector } from 'react-redux';
import { selectAccountDataById, selectOpenBankingAccountDataById } from '#state/accounts/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { AccountItemLook, AccountItemProps } from './AccountItemProps.ts';
import { OpenBankingAccountItem } from './OpenBankingAccountItem.tsx';
import { OwnAccountItem } from './OwnAccountItem.tsx';

const AccountItemCore = memo(({ accountId, ...props }: AccountItemProps & AccountItemLook) => {
  const own = useSelector((state: DmmRootState) => selectAccountDataById(state, { accountId }));
  const { account, extraData } = useSelector((state: DmmRootState) => selectOpenBankingAccountDataById(state, { accountId }));
  if (props.isOpenBankingAccount) return account && <OpenBankingAccountItem {...props} account={account} bank={extraData} />;
  return own && <OwnAccountItem {...props} account={own} />;
});

const LOOK_TVQ: AccountItemLook = { checkBoxSize: 'xSmall', refreshButton: Refresh.Outline, textBlockProps: { size: 'xxSmall' } };
const LOOK_QX: AccountItemLook = {
  checkBoxSize: 'xSmall',
  refreshButton: RefreshQx.Fill,
  textBlockProps: { variant: 'light', size: 'xSmall', fontWeight: 'extraStrong' },
  titleProps: { appearance: 'body-100-01', sx: { color: 'color_01.500' } },
  accountNumber: { appearance: 'microcopy-100-01', colorToken: 'secondary-light' },
};

const AccountItemTvq = (props: AccountItemProps) => <AccountItemCore {...props} {...LOOK_TVQ} />;
const AccountItemQx = (props: AccountItemProps) => <AccountItemCore {...props} {...LOOK_QX} />;

/** An account to tick. */
export const AccountItem = withMultiApp({ tvq: AccountItemTvq, qx: AccountItemQx });
