import { Box, type ColorToken, type TypographyAppearance } from '@component-factory/base';
import { Button, DividerLine, Typography } from '@component-factory/components';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { IconsKeys } from '#components/icons/IconsKeys.ts';
import { useGetMappingIcons } from '#components/icons/useGetMappingIcons.ts';
import { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import { getIsOicActive, getOpenBankingAccountsStatus, selectAccountsToDisplayOnUpdateAccounts } from '#state/accounts/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { AccountsListItem } from './AccountsListItem.tsx';
import { OpenBankingCard } from './OpenBankingCard.tsx';

interface AccountsListProps {
  listHeaderTitle?: string;
  /** The accounts at other banks, in place of those here. */
  isOpenBanking?: boolean;
  /** Tells how it stands with the consents; without it, accounts whose consent has ended are left out. */
  showOicDetail?: boolean;
  removeBorders?: boolean;
  /** Offers to add accounts at other banks. */
  onAddBank?: () => void;
}

interface Look {
  titleAppearance: TypographyAppearance;
  titleColor: ColorToken;
}

const AddMore = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  const icons = useGetMappingIcons();
  return (
    <>
      <DividerLine />
      <Box styles={{ justifyContent: 'center' }} sx={{ pv: 's7' }}>
        <Button appearance="outline" variant="light" size="medium" leftIcon={{ source: icons[IconsKeys.PlusO] }} onPress={onPress}>
          {t('DMM.settingsAccounts.openBankingCard.moreButton')}
        </Button>
      </Box>
    </>
  );
};

const useFrame = () => {
  const { borderRadius, colorPalette } = useDesignSystemTheme();
  return { borderWidth: 1, borderColor: colorPalette.color_01[80], borderRadius: borderRadius.xxxSmall, overflow: 'hidden' } as const;
};

const AccountsListCore = ({
  listHeaderTitle,
  isOpenBanking = false,
  showOicDetail = true,
  removeBorders = false,
  onAddBank,
  titleAppearance,
  titleColor,
}: AccountsListProps & Look) => {
  const isOicActive = useSelector(getIsOicActive);
  const hasFailed = useSelector(getOpenBankingAccountsStatus) === OpenBankingAccountsStatus.Error;
  const accountIds = useSelector((state: DmmRootState) =>
    selectAccountsToDisplayOnUpdateAccounts(state, { isOpenBankingAccount: isOpenBanking, hideExpiredOic: !showOicDetail }),
  );
  const hasAccounts = accountIds.length > 0;
  const frame = useFrame();
  const isFramed = isOpenBanking && !removeBorders && !hasFailed;
  return (
    <Box styles={{ flexDirection: 'column' }}>
      {listHeaderTitle && isOicActive && (
        <Typography appearance={titleAppearance} sx={{ color: titleColor, mh: 's7', mb: 's5' }}>
          {listHeaderTitle}
        </Typography>
      )}
      <Box styles={{ flexDirection: 'column', ...(isFramed && frame) }} sx={{ mh: 's6' }}>
        {accountIds.map((accountId, index) => (
          <Fragment key={accountId}>
            {index > 0 && <DividerLine />}
            <AccountsListItem accountId={accountId} isOpenBanking={isOpenBanking} showOicDetail={showOicDetail} />
          </Fragment>
        ))}
        {onAddBank && hasAccounts && <AddMore onPress={onAddBank} />}
        {onAddBank && !hasAccounts && !hasFailed && <OpenBankingCard onPress={onAddBank} />}
      </Box>
    </Box>
  );
};

const useLook = createLook({
  tvq: { titleAppearance: 'body-100-03', titleColor: 'color_01.400' },
  qx: { titleAppearance: 'body-200-02', titleColor: 'color_01.500' },
} as const);

/** The customer's accounts here or at other banks, to tick those that are analysed. */
export const AccountsList = (props: AccountsListProps) => <AccountsListCore {...props} {...useLook()} />;
