import { Box, type IconForm, type TypographyAppearance } from '@component-factory/base';
import { Alert, DividerLine, Link, Skeleton, Typography } from '@component-factory/components';
import { NavDown } from '@component-factory/icons/aurelle';
import { ChevronDown } from '@component-factory/icons/solenne';
import { Drawer, type DrawerHandle, withMultiApp } from '@vantor/core/screen-kit';
import { Fragment, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { ButtonApp } from '#components/button-app/ButtonApp.tsx';
import { ExcludedOperationsEnum } from '#enums/ExcludedOperationsEnum.ts';
import { getOpenBankingAccountIds } from '#state/accounts/selectors.ts';
import { getRefreshingDMM, selectHasFeature } from '#state/base/selectors.ts';
import { DisclaimerAccountsNotSelected } from '../editing/DisclaimerAccountsNotSelected.tsx';
import { AccountItem } from '../item/AccountItem.tsx';
import { useAccountsFilter } from './useAccountsFilter.ts';

interface Look {
  titleAppearance: TypographyAppearance;
  tooltipAppearance: TypographyAppearance;
  arrowDownIcon: IconForm;
}

const selectCanFilter = selectHasFeature(ExcludedOperationsEnum.DMM_V2_ACCOUNTS_FILTER);

interface AccountsLinkProps {
  /** How many the dashboard shows. */
  count: number;
  /** How many there are; none until they are known. */
  total: number;
  icon: IconForm;
  onPress: () => void;
}

const AccountsLink = ({ count, total, icon, onPress }: AccountsLinkProps) => {
  const { t } = useTranslation();
  const isRefreshing = useSelector(getRefreshingDMM);
  const canFilter = useSelector(selectCanFilter);
  if (isRefreshing || total === 0) return <Skeleton width={100} height={24} borderRadius={6} />;
  if (total === 1 || !canFilter) return null;
  return (
    <Link
      size="medium"
      variant="light"
      appearance="primary"
      middleContent={`${count} ${t(`DMM.dashboard.filteredAccounts.${count === 1 ? 'account' : 'accounts'}`)}`}
      endContent={icon}
      onPress={onPress}
    />
  );
};

const AccountsSelectorCore = ({ titleAppearance, tooltipAppearance, arrowDownIcon }: Look) => {
  const { t } = useTranslation();
  const drawer = useRef<DrawerHandle>(null);
  const openBankingIds = useSelector(getOpenBankingAccountIds);
  const { visible, appliedIds, selectedIds, canApply, toggle, reset, apply } = useAccountsFilter();
  const title = t('DMM.dashboard.filteredAccounts.chooseAccounts');

  const leave = () => {
    drawer.current?.hide();
    apply();
  };
  return (
    <>
      <AccountsLink count={appliedIds.length} total={visible.length} icon={arrowDownIcon} onPress={() => drawer.current?.show()} />
      <Drawer ref={drawer} dialog={{ label: title }} onCloseEnd={reset}>
        <ScrollView showsVerticalScrollIndicator={false}>
          <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's4' }}>
            <Typography appearance={titleAppearance}>{title}</Typography>
            {visible.map((account, index) => (
              <Fragment key={account.id}>
                {index > 0 && <DividerLine />}
                <Box styles={{ flexDirection: 'column' }} sx={{ mt: 's4' }}>
                  <AccountItem
                    accountId={account.id}
                    isMainAccount={'isMain' in account && account.isMain}
                    isOpenBankingAccount={openBankingIds.includes(account.id)}
                    selected={selectedIds.includes(account.id)}
                    hideAllTooltips
                    onPressAccounts={toggle}
                  />
                </Box>
              </Fragment>
            ))}
            <Box styles={{ flexDirection: 'column' }} sx={{ m: 's6' }}>
              {selectedIds.length === 0 ? (
                <DisclaimerAccountsNotSelected disclaimerText={t('DMM.dashboard.filteredAccounts.accountsNotSelectedDisclaimer')} />
              ) : (
                <Alert type="info">
                  <Typography appearance={tooltipAppearance}>{t('DMM.dashboard.filteredAccounts.extraInfoTooltip')}</Typography>
                </Alert>
              )}
            </Box>
          </Box>
        </ScrollView>
        <Box sx={{ ph: 's4', pv: 's4' }}>
          <ButtonApp fullWidth disabled={!canApply} onPress={leave}>
            {t('DMM.dashboard.filteredAccounts.applyFilters')}
          </ButtonApp>
        </Box>
      </Drawer>
    </>
  );
};

const AccountsSelectorTvq = () => (
  <AccountsSelectorCore titleAppearance="subtitle-100-04" tooltipAppearance="body-75-02" arrowDownIcon={NavDown.Outline} />
);
const AccountsSelectorQx = () => (
  <AccountsSelectorCore titleAppearance="subtitle-200-01" tooltipAppearance="microcopy-100-01" arrowDownIcon={ChevronDown.Outline} />
);

/** How many accounts the dashboard's figures cover, to choose others. */
export const AccountsSelector = withMultiApp({ tvq: AccountsSelectorTvq, qx: AccountsSelectorQx });
