import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { ConvertPxToNumber, createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { SkeletonLight } from '@vantor/core/widgets/skeletons';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { selectAwaitedAccount, selectSelectedAccount } from '#state/selectors.ts';
import { BalancePrivacy } from './BalancePrivacy.tsx';

interface TotalBalanceProps {
  localPrivacy: boolean;
  handleOnPrivacyChange: (privacy: boolean) => void;
}

const useLook = createLook({
  tvq: { alignItems: 'flex-start', label: 'microcopy-100-06', isHigh: false },
  qx: { alignItems: 'center', label: 'microcopy-100-03', isHigh: true },
} as const);
const LOW = 29;

/** All that the selected account's vaults hold. */
export const TotalBalance = ({ localPrivacy, handleOnPrivacyChange }: TotalBalanceProps) => {
  const { t } = useTranslation();
  const { spacing } = useDesignSystemTheme();
  const { alignItems, label, isHigh } = useLook();
  const account = useSelector(selectSelectedAccount);
  const isAwaited = useSelector(selectAwaitedAccount) !== undefined;
  const balance = isAwaited ? undefined : account?.nestraBalance;
  return (
    <Box styles={{ flexDirection: 'column', alignItems }}>
      <Typography appearance={label} colorToken="primary-light">
        {t('nestra.dashboard.total')}
      </Typography>
      <Box styles={{ height: isHigh ? ConvertPxToNumber(spacing.s9) : LOW, alignItems: 'center' }}>
        {balance === undefined ? (
          <SkeletonLight width={87} height={24} borderRadius={8} />
        ) : (
          <BalancePrivacy value={balance} privacyOn={localPrivacy} onPrivacyChange={handleOnPrivacyChange} />
        )}
      </Box>
    </Box>
  );
};
