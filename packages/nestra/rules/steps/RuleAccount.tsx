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

const useLook = createLook({
  tvq: { hasLabel: true, name: {} },
  qx: { hasLabel: false, name: { appearance: 'body-100-01', alternativeStyleProperties: { color: 'black' } } },
} as const);

/** The account that pays for a new rule. */
export const RuleAccount = ({ account }: { account: NestraAccount }) => {
  const { t } = useTranslation();
  const { colorPalette } = useDesignSystemTheme();
  const privacy = useSelector(({ appState }: NestraRootState) => appState.user.privacyMode);
  const balance = useBalanceLook();
  const { hasLabel, name } = useLook();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's6', gap: 's5' }}>
      {hasLabel && <Typography appearance="subtitle-100-04">{t('nestra.rules.schedulePlanAccount.from')}</Typography>}
      <AccountListItem
        radius
        backgroundColor={colorPalette.color_01[70]}
        startContent={{ content: <SlotPicture slot={account} /> }}
        middleContent={{ title: { text: account.name, ...name } }}
        balance={{ ...balance, privacy, amount: availableOf(account), currency: account.currency }}
      />
    </Box>
  );
};
