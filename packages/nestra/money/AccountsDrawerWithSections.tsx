import { Box } from '@component-factory/base';
import { AccountListItem, Typography } from '@component-factory/components';
import { createLook, type DrawerHandle, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { formatAccountNumber } from '@vantor/core/utilities';
import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { AccountsDrawerContainer } from '#accounts/AccountsDrawerContainer.tsx';
import { shownAmountOf } from '#accounts/shownAmountOf.ts';
import { SlotPicture } from '#accounts/SlotPicture.tsx';
import { useBalanceLook } from '#accounts/useBalanceLook.ts';
import type { MoneySlot } from '#records/types.ts';
import type { AccountSection } from './useAccountSections.ts';

interface AccountsDrawerWithSectionsProps {
  refAccountsDrawer: RefObject<DrawerHandle | null>;
  accountSections: readonly AccountSection[];
  /** Hides the balances. */
  privacy: boolean;
  /** The drawer closes by itself. */
  onPress: (slot: MoneySlot) => void;
  onCloseEnd?: () => void;
}

const useLook = createLook({ tvq: { isFull: true, horizontal: 's6' }, qx: { isFull: false, horizontal: 's8' } } as const);

/** Accounts and vaults, each under its title. */
export const AccountsDrawerWithSections = ({ accountSections, privacy, onPress, ...drawer }: AccountsDrawerWithSectionsProps) => {
  const { t } = useTranslation();
  const { spacing } = useDesignSystemTheme();
  const { isFull, horizontal } = useLook();
  const balance = useBalanceLook();
  const choose = (slot: MoneySlot) => {
    drawer.refAccountsDrawer.current?.hide();
    onPress(slot);
  };
  const toRow = (slot: MoneySlot, index: number, { length }: readonly MoneySlot[]) => (
    <AccountListItem
      key={`carousel-account-${slot.name}${slot.id}${slot.order}`}
      radius
      backgroundColor="transparent"
      marginHorizontal={spacing[horizontal]}
      marginBottom={spacing.s6}
      divider={index < length - 1}
      onPress={() => choose(slot)}
      startContent={{ content: <SlotPicture slot={slot} /> }}
      middleContent={{
        title: { text: slot.name },
        accountNumber: slot.isAccount && isFull ? { text: formatAccountNumber(slot.accountNumber) } : undefined,
      }}
      balance={{ ...balance, privacy, amount: shownAmountOf(slot), currency: isFull ? slot.currency : t('nestra.currency') }}
    />
  );
  return (
    <AccountsDrawerContainer {...drawer} dialog={{ label: t('shared.accounts') }}>
      <ScrollView>
        {accountSections.map(({ name, moneySlot }) => (
          <Box key={name} styles={{ flexDirection: 'column' }}>
            <Typography appearance="subtitle-200-02" sx={{ ph: 's7', pv: 's6' }}>
              {name}
            </Typography>
            {moneySlot.map(toRow)}
          </Box>
        ))}
      </ScrollView>
    </AccountsDrawerContainer>
  );
};
