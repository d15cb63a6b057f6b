import { Box } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { NavDown } from '@component-factory/icons/aurelle';
import { useNavigation } from '@react-navigation/native';
import { type DrawerHandle, withMultiApp } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { NestraActions } from '#state/nestraSlice.ts';
import { selectAccountsWithNestra, selectNamedAccount, selectSelectedAccount } from '#state/selectors.ts';
import { useRenewal } from '#vault-changes/useRenewal.ts';
import { AccountsSelectorDrawerWithAvatar } from './AccountsSelectorDrawerWithAvatar.tsx';

interface SelectorAccountProps {
  /** Hides the accounts' balances. */
  privacy: boolean;
}

/** A long name ends in dots there. */
const WITHIN_PAGE = { maxWidth: '100%' } as const;

const SelectorAccountCore = ({ privacy }: SelectorAccountProps) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { isFocused } = useNavigation();
  const accounts = useSelector(selectAccountsWithNestra);
  const named = useSelector(selectNamedAccount);
  const selected = useSelector(selectSelectedAccount);
  const drawer = useRef<DrawerHandle>(null);

  // The selected one's total comes with its vaults.
  const unread = accounts.find((account) => account !== selected && account.nestraBalance === undefined);
  useRenewal(() => {
    if (unread) dispatch(NestraActions.getBalancesRequest(isFocused));
  }, unread?.id);

  const name = (
    <Typography appearance="body-100-03" numberOfLines={1} alternativeStyleProperties={{ flexShrink: 1 }}>
      {named?.name}
    </Typography>
  );
  if (accounts.length < 2) return <Box styles={WITHIN_PAGE}>{name}</Box>;

  const change = (index: number) => {
    const accountId = accounts[index]?.id;
    if (accountId !== undefined) dispatch(NestraActions.getDashboardRequest({ accountId }));
  };
  return (
    <>
      <Box
        onPress={() => drawer.current?.show()}
        hitSlop={12}
        accessibility={{ accessibilityRole: 'button' }}
        styles={{ ...WITHIN_PAGE, alignItems: 'center' }}
      >
        {name}
        <ComposedElement size="xxSmall" icon={{ source: NavDown.Fill }} container={{ styles: { marginLeft: 4 } }} />
      </Box>
      <AccountsSelectorDrawerWithAvatar
        refAccountsDrawer={drawer}
        accounts={accounts}
        privacy={privacy}
        title={t('nestra.nestra')}
        handleChangeAccount={change}
      />
    </>
  );
};

const SelectorAccountQx = (props: SelectorAccountProps) =>
  useSelector(selectAccountsWithNestra).length === 1 ? null : <SelectorAccountCore {...props} />;

/** Names the account whose vaults are shown, and lets the customer choose another one. */
export const SelectorAccount = withMultiApp({ tvq: SelectorAccountCore, qx: SelectorAccountQx });
