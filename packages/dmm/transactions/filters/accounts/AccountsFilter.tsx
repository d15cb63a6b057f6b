import { Box, type ElementSizeKey, type IconForm, Platform, useScreenDimensions } from '@component-factory/base';
import { AccountListItem, ComposedElement } from '@component-factory/components';
import { NavDown } from '@component-factory/icons/aurelle';
import { ChevronDown } from '@component-factory/icons/solenne';
import { Images } from '@component-factory/theme-aurelle/assets';
import { Drawer, type DrawerHandle, useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { getDetailNumber } from '#accounts/getDetailNumber.ts';
import { useBalance } from '#accounts/item/useBalance.ts';
import { CustomMultiAvatar } from '#components/round-icon/CustomMultiAvatar.tsx';
import { RequestState } from '#constants/RequestState.ts';
import {
  getAccountsRequestState,
  getOpenBankingAccountIds,
  getOpenBankingAccountsRequestState,
  selectAccountsData,
} from '#state/accounts/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { SectionTitle } from '../SectionTitle.tsx';
import { AccountsFilterDrawer } from './AccountsFilterDrawer.tsx';

interface AccountsFilterProps {
  /** Those that there are to choose from. */
  displayAccountsIds: string[];
  selectedAccountsIds: string[];
  setAccountsIds: (accountIds: string[]) => void;
}

interface BrandProps {
  iconSource: IconForm;
  size: ElementSizeKey;
}

const areAnyAccountsLoaded = (state: DmmRootState) =>
  [getAccountsRequestState(state), getOpenBankingAccountsRequestState(state)].includes(RequestState.SUCCESS);

const Avatars = ({ accountIds }: { accountIds: string[] }) => {
  const accounts = useSelector((state: DmmRootState) => selectAccountsData(state, accountIds));
  const otherBanksIds = useSelector(getOpenBankingAccountIds);
  return (
    <CustomMultiAvatar
      items={accounts.map(({ id, image }) => ({
        id,
        type: otherBanksIds.includes(id) ? 'border' : 'full',
        content: { source: image ?? Images.Profile, mode: 'full' },
      }))}
      contentContainerStyles={accountIds.length === 1 ? { w: 'medium', h: 'medium' } : undefined}
    />
  );
};

/** Names the one account, or tells how many there are. */
const useSummary = (accountIds: string[]) => {
  const { t } = useTranslation();
  const [account] = useSelector((state: DmmRootState) => selectAccountsData(state, accountIds));
  const balance = useBalance(account ?? {});
  if (accountIds.length !== 1) {
    return {
      middleContent: {
        title: { text: t('DMM.filter.accounts.accounts', { nAccounts: accountIds.length }) },
        text: { text: t('DMM.filter.accounts.selected') },
      },
    };
  }
  const accountNumber = account && getDetailNumber(account);
  return {
    middleContent: {
      title: { text: account?.name ?? '' },
      ...(accountNumber && { accountNumber: { text: accountNumber, numberOfLines: 0 } }),
    },
    balance,
  };
};

const AccountsRow = ({ accountIds, iconSource, size, onPress }: BrandProps & { accountIds: string[]; onPress: () => void }) => {
  const { color_01 } = useDesignSystemTheme().colorPalette;
  const isLoaded = useSelector(areAnyAccountsLoaded);
  const { middleContent, balance } = useSummary(accountIds);
  return (
    <AccountListItem
      radius
      marginBottom={0}
      backgroundColor={color_01[70]}
      startContent={isLoaded ? { content: <Avatars accountIds={accountIds} /> } : undefined}
      middleContent={middleContent}
      balance={isLoaded ? balance : undefined}
      endContent={{ content: <ComposedElement mode="full" size={size} icon={{ source: iconSource, svgProps: { fill: color_01[400] } }} /> }}
      onPress={isLoaded ? onPress : undefined}
    />
  );
};

const AccountsFilterCore = ({ displayAccountsIds, selectedAccountsIds, setAccountsIds, ...look }: AccountsFilterProps & BrandProps) => {
  const { t } = useTranslation();
  const { height } = useScreenDimensions();
  const drawer = useRef<DrawerHandle>(null);
  const [changedIds, setChangedIds] = useState<string[]>();
  const tickedIds = changedIds ?? selectedAccountsIds;

  const confirm = () => {
    drawer.current?.hide();
    setAccountsIds(tickedIds);
  };
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', gap: 's6' }}>
      <SectionTitle>{t('DMM.filter.accounts.title')}</SectionTitle>
      <AccountsRow {...look} accountIds={selectedAccountsIds} onPress={() => drawer.current?.show()} />
      <Drawer
        ref={drawer}
        maxHeight={0.8 * height}
        bottomSafeArea={Platform.is('ios') ? 16 : 0}
        dialog={{ label: t('DMM.filter.accounts.drawer.title') }}
        onCloseEnd={() => setChangedIds(undefined)}
      >
        <AccountsFilterDrawer
          displayAccountsIds={displayAccountsIds}
          tickedIds={tickedIds}
          setTickedIds={setChangedIds}
          onConfirm={confirm}
        />
      </Drawer>
    </Box>
  );
};

const AccountsFilterTvq = (props: AccountsFilterProps) => <AccountsFilterCore {...props} iconSource={NavDown.Outline} size="small" />;
const AccountsFilterQx = (props: AccountsFilterProps) => <AccountsFilterCore {...props} iconSource={ChevronDown.Fill} size="xSmall" />;

/** The accounts that are searched, to choose others. */
export const AccountsFilter = withMultiApp({ tvq: AccountsFilterTvq, qx: AccountsFilterQx });
