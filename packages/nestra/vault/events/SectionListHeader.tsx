import { Box } from '@component-factory/base';
import { AlertSimple, Typography } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { VaultType } from '#enums/VaultType.ts';
import type { Vault } from '#records/types.ts';
import { ActiveRules } from '#rules/active/ActiveRules.tsx';
import { TipBannerRule } from '#rules/tip/TipBannerRule.tsx';
import { NestraActions } from '#state/nestraSlice.ts';
import { selectVaultDisclaimers } from '#state/selectors.ts';
import { UnlessOutdated } from '#vault-changes/UnlessOutdated.tsx';
import { UnsureNotice } from '#vault-changes/UnsureNotice.tsx';
import { VaultBanner } from '#vault/banners/VaultBanner.tsx';
import { Actions } from '#vault/actions/Actions.tsx';
import { useFetchSuggestions } from '#vault/actions/useFetchSuggestions.ts';

const useHasTitle = createLook({ tvq: false, qx: true });

/** Reads what the service has to propose, for as long as the customer sees the vault. */
const useDisclaimers = (vaultId: number) => {
  const dispatch = useDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(NestraActions.getDisclaimersRequest({ vaultId }));
      return () => {
        dispatch(NestraActions.cleanDisclaimers());
      };
    }, [dispatch, vaultId]),
  );
  return useSelector(selectVaultDisclaimers);
};

/** Nothing but its creation has happened to it. */
const isNewMoneyBox = ({ type, events }: Vault) => type === VaultType.MoneyBox && Object.values(events.eventGroup.data).flat().length === 1;

/** What can be done with the vault, and what there is to know of it. */
export const SectionListHeader = ({ selectedVault }: { selectedVault: Vault }) => {
  const { t } = useTranslation();
  const hasTitle = useHasTitle();
  const { s7 } = useDesignSystemTheme().spacing;
  const { suggestions, period } = useFetchSuggestions(selectedVault);
  const tips = useDisclaimers(selectedVault.id);
  const { recurringScheduleTransfers: rules } = selectedVault;
  const suggestion = { needValue: suggestions, monthPeriod: period, targetDate: selectedVault.goalInformation?.targetDate };
  return (
    <Box styles={{ flexDirection: 'column', borderTopLeftRadius: s7, borderTopRightRadius: s7 }} sx={{ bg: 'color_01.50', pt: 's7' }}>
      <Actions {...suggestion} />
      <UnsureNotice />
      {isNewMoneyBox(selectedVault) && (
        <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's6', pv: 's4' }}>
          <AlertSimple severity="info" text={t('nestra.manageGoal.moneyBoxMessage')} />
        </Box>
      )}
      {rules.length === 0 && tips?.length === 0 && <TipBannerRule {...suggestion} />}
      <VaultBanner vault={selectedVault} />
      {rules.length > 0 && (
        <UnlessOutdated>
          <ActiveRules rules={rules} />
        </UnlessOutdated>
      )}
      {hasTitle && (
        <Typography accessibilityRole="header" appearance="subtitle-100-02" sx={{ pl: 's7', mt: 's8' }}>
          {t('nestra.manageGoal.eventList.title')}
        </Typography>
      )}
    </Box>
  );
};
