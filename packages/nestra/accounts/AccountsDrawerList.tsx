import { AccountListItem, type AccountListItemProps, Typography } from '@component-factory/components';
import { createLook, type DrawerHandle, useDesignSystemTheme } from '@vantor/core/screen-kit';
import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import type { NestraAccount } from '#records/types.ts';
import { AccountsDrawerContainer } from './AccountsDrawerContainer.tsx';

export interface AccountsDrawerProps {
  refAccountsDrawer: RefObject<DrawerHandle | null>;
  accounts: readonly NestraAccount[];
  /** Hides their balances. */
  privacy: boolean;
  /** The drawer closes by itself. */
  handleChangeAccount: (index: number) => void;
  title?: string;
  onCloseEnd?: () => void;
}

interface AccountsDrawerListProps extends Omit<AccountsDrawerProps, 'privacy'> {
  rowOf: (account: NestraAccount) => AccountListItemProps;
}

const useMargins = createLook({ tvq: { horizontal: 's6', top: undefined }, qx: { horizontal: 's8', top: 's6' } } as const);

/** The drawer with a row for each account. */
export const AccountsDrawerList = ({ accounts, handleChangeAccount, title, rowOf, ...drawer }: AccountsDrawerListProps) => {
  const { t } = useTranslation();
  const { spacing } = useDesignSystemTheme();
  const { horizontal, top } = useMargins();
  const choose = (index: number) => {
    drawer.refAccountsDrawer.current?.hide();
    handleChangeAccount(index);
  };
  return (
    <AccountsDrawerContainer {...drawer} dialog={{ label: title ?? t('shared.accounts') }}>
      <ScrollView>
        {title && (
          <Typography appearance="headline-75-02" sx={{ ml: 's7', mt: 's5', mb: 's6' }}>
            {title}
          </Typography>
        )}
        {accounts.map((account, index) => (
          <AccountListItem
            key={account.id}
            radius
            backgroundColor="transparent"
            marginHorizontal={spacing[horizontal]}
            marginTop={top && spacing[top]}
            marginBottom={spacing.s6}
            divider={index < accounts.length - 1}
            onPress={() => choose(index)}
            {...rowOf(account)}
          />
        ))}
      </ScrollView>
    </AccountsDrawerContainer>
  );
};
