import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { DebounceButton } from '@vantor/core/screen-kit';
import { xor } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { DisclaimerAccountsNotSelected } from '#accounts/editing/DisclaimerAccountsNotSelected.tsx';
import { BUTTON_SIZE } from '#components/button-app/ButtonApp.tsx';
import { FadeGradientContainer } from '#components/fade-gradient/FadeGradientContainer.tsx';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectAccountsData } from '#state/accounts/selectors.ts';
import { AccountItem } from './AccountItem.tsx';

interface AccountsFilterDrawerProps {
  displayAccountsIds: string[];
  /** Ticked, but not in force yet. */
  tickedIds: string[];
  setTickedIds: (accountIds: string[]) => void;
  onConfirm: () => void;
}

/** The accounts that can be searched in, to tick at least one. */
export const AccountsFilterDrawer = ({ displayAccountsIds, tickedIds, setTickedIds, onConfirm }: AccountsFilterDrawerProps) => {
  const { t } = useTranslation();
  const accounts = useSelector((state: DmmRootState) => selectAccountsData(state, displayAccountsIds));
  const isEmpty = tickedIds.length === 0;
  return (
    <>
      <Box sx={{ ph: 's7', pb: 's6' }}>
        <Typography appearance="subtitle-200-02">{t('DMM.filter.accounts.drawer.title')}</Typography>
      </Box>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {accounts.map((account) => (
          <AccountItem
            key={account.id}
            account={account}
            isSelected={tickedIds.includes(account.id)}
            onToggle={(accountId) => setTickedIds(xor(tickedIds, [accountId]))}
          />
        ))}
        {isEmpty && (
          <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's6' }}>
            <DisclaimerAccountsNotSelected disclaimerText={t('DMM.filter.accounts.drawer.disclaimer')} />
          </Box>
        )}
      </ScrollView>
      <View style={styles.footer}>
        <FadeGradientContainer>
          <DebounceButton fixedWidth appearance="primary" size={BUTTON_SIZE} disabled={isEmpty} onPress={onConfirm}>
            {t('DMM.filter.accounts.drawer.button')}
          </DebounceButton>
        </FadeGradientContainer>
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  list: { paddingBottom: 120 },
  footer: { position: 'absolute', bottom: 0, width: '100%' },
});
