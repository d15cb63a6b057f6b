import { Box } from '@component-factory/base';
import { AccountListItem, Typography } from '@component-factory/components';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { SlotPicture } from '#accounts/SlotPicture.tsx';
import { useBalanceLook } from '#accounts/useBalanceLook.ts';
import { availableOf } from '#money/slots.ts';
import type { NestraAccount } from '#records/types.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';

const useHasLabel = createLook({ tvq: true, qx: false });

/** The account that pays for a new rule. */
export const RuleAccount = ({ account }: { account: NestraAccount }) => {
  const { t } = useTranslation();
  const { colorPalette } = useDesignSystemTheme();
  const privacy = useSelector(({ appState }: NestraRootState) => appState.user.privacyMode);
  const balance = useBalanceLook();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's6', gap: 's5' }}>
      {useHasLabel() && <Typography appearance="subtitle-100-04">{t('nestra.rules.schedulePlanAccount.from')}</Typography>}
      <AccountListItem
        radius
        backgroundColor={colorPalette.color_01[70]}
        startContent={{ content: <SlotPicture slot={account} /> }}
        middleContent={{ title: { text: account.name, appearance: 'body-100-01' } }}
        balance={{ ...balance, privacy, amount: availableOf(account), currency: account.currency }}
      />
    </Box>
  );
};
