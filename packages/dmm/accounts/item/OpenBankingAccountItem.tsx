import { Box } from '@component-factory/base';
import { AccountAvatar, AccountListItem, Button, ComposedElement, Lottie, Tag } from '@component-factory/components';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { useDesignSystemTheme } from '@vantor/core/screen-kit';
import { noop } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { Animations } from '#components/animations/Animations.ts';
import { IconsKeys } from '#components/icons/IconsKeys.ts';
import { useGetMappingIcons } from '#components/icons/useGetMappingIcons.ts';
import type { DmmOpenBankingAccount, OpenBankingBank } from '#state/accounts/types.ts';
import { getDetailNumber } from '../getDetailNumber.ts';
import { AccountCheckbox } from './AccountCheckbox.tsx';
import type { AccountItemLook, AccountItemProps } from './AccountItemProps.ts';
import { readConsent } from './readConsent.ts';
import { useBalance } from './useBalance.ts';

const BankLogo = ({ logoUrl, isGrey }: { logoUrl?: string; isGrey: boolean }) => {
  const { color_01 } = useDesignSystemTheme().colorPalette;
  const icons = useGetMappingIcons();
  if (!logoUrl) {
    return <AccountAvatar size="xxLarge" backgroundColor={color_01[80]} color={color_01[100]} source={icons[IconsKeys.GovernO]} />;
  }
  return (
    <ComposedElement
      size="xxLarge"
      containerShape="round"
      container={{ styles: { borderWidth: 3, borderColor: color_01[80] } }}
      icon={{ source: logoUrl, styles: { opacity: isGrey ? 0.35 : 1 } }}
    />
  );
};

const Loading = () => <Lottie animationData={Animations.getLoadingGrey()} loop width={32} height={32} />;

interface ConsentProps {
  /** Absent when it has ended. */
  endDay?: NonNullable<ReturnType<typeof readConsent>['endDay']>;
  refreshButton: AccountItemLook['refreshButton'];
  onRenew: () => void;
}

const Consent = ({ endDay, refreshButton, onRenew }: ConsentProps) => {
  const { t } = useTranslation();
  return (
    <Box>
      <Box styles={{ width: 96, flexShrink: 1 }} />
      <Box styles={{ flexDirection: 'column', alignItems: 'flex-start' }} sx={{ pr: 's4' }}>
        <Tag size="xSmall" backgroundColor={endDay ? 'color_05.70' : 'color_01.80'}>
          <Tag.Label color="color_01.500">{t(endDay ? `DMM.settingsAccounts.days.${endDay}` : 'DMM.settingsAccounts.expired')}</Tag.Label>
        </Tag>
        <Box styles={{ marginVertical: 24 }}>
          <Button size="medium" fixedWidth={false} leftIcon={{ source: refreshButton }} onPress={onRenew}>
            {t('DMM.settingsAccounts.renewButton')}
          </Button>
        </Box>
      </Box>
    </Box>
  );
};

type OpenBankingAccountItemProps = Pick<AccountItemProps, 'selected' | 'showOicDetail' | 'onPressAccounts'> &
  Pick<AccountItemLook, 'checkBoxSize' | 'refreshButton' | 'textBlockProps'> & { account: DmmOpenBankingAccount; bank?: OpenBankingBank };

/** An account at another bank, with the consent under which it is read. */
export const OpenBankingAccountItem = ({ account, bank, selected, showOicDetail = true, ...props }: OpenBankingAccountItemProps) => {
  const { colorPalette, elementSize } = useDesignSystemTheme();
  const { isLoading, isExpired, endDay } = readConsent(account);
  const isGrey = isLoading || isExpired;
  const balance = useBalance(account, { size: 'xSmall', ...props.textBlockProps, variant: isGrey ? 'neutral' : undefined });

  const renew = () => {
    const { bankCode: aspSp } = account;
    NativeBridgeNavigation.goToAccountAggregationRenew({ context: 'dmm', aspSp, aggregationFlow: bank?.aggregationFlow }).catch(noop);
  };
  const getEndContent = () => {
    if (isLoading) return <Loading />;
    if (isExpired) return null;
    return (
      <AccountCheckbox account={account} checked={selected} size={props.checkBoxSize} onPress={() => props.onPressAccounts(account.id)} />
    );
  };
  return (
    <Box styles={{ flex: 1, flexDirection: 'column' }}>
      <AccountListItem
        startContent={{ content: <BankLogo logoUrl={bank?.logoUrl} isGrey={isGrey} /> }}
        marginBottom={0}
        paddingVertical={elementSize.xxxSmall.container}
        paddingHorizontal={elementSize.micro.container}
        backgroundColor={colorPalette.color_01[50]}
        middleContent={{
          title: { text: account.name, ...(isGrey && { sx: { color: 'color_01.200' } }) },
          accountNumber: { text: getDetailNumber(account), numberOfLines: 0 },
        }}
        balance={balance}
        endContent={{ content: getEndContent() }}
      />
      {(isExpired || endDay) && showOicDetail && !isLoading && (
        <Consent endDay={endDay} refreshButton={props.refreshButton} onRenew={renew} />
      )}
    </Box>
  );
};
