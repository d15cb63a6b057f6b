import { Image } from '@component-factory/base';
import { AccountListItem } from '@component-factory/components';
import { useDesignSystemTheme } from '@vantor/core/screen-kit';
import { DmmAccountType } from '#enums/DmmAccountType.ts';
import type { DmmAccount } from '#state/accounts/types.ts';
import { getDetailNumber } from '../getDetailNumber.ts';
import { AccountCheckbox } from './AccountCheckbox.tsx';
import type { AccountItemLook, AccountItemProps } from './AccountItemProps.ts';
import { AccountTooltip } from './AccountTooltip.tsx';
import { useBalance } from './useBalance.ts';

const CARD_PICTURE = { width: 48, height: 48 };

const pictureOf = ({ fiid, image }: DmmAccount) =>
  fiid
    ? { startContent: { content: <Image source={image} styles={CARD_PICTURE} svgProps={CARD_PICTURE} resizeMode="contain" /> } }
    : { profile: { image: { size: 'large', content: { image, type: 'image' } } } as const };

type OwnAccountItemProps = Omit<AccountItemProps, 'accountId'> & AccountItemLook & { account: DmmAccount };

/** An account or card of the customer's at this bank. */
export const OwnAccountItem = ({ account, selected, isLastSelected, hideAllTooltips, onPressAccounts, ...props }: OwnAccountItemProps) => {
  const { colorPalette, elementSize } = useDesignSystemTheme();
  const balance = useBalance(account, props.textBlockProps);
  const { dmmAccountType } = account;
  const isCard = dmmAccountType === DmmAccountType.CreditCard || dmmAccountType === DmmAccountType.PrePaidCard;
  return (
    <>
      <AccountListItem
        {...pictureOf(account)}
        marginBottom={0}
        paddingVertical={elementSize.xxxSmall.container}
        paddingHorizontal={elementSize.micro.container}
        backgroundColor={colorPalette.color_01[50]}
        mainAccount={props.isMainAccount}
        middleContent={{
          title: { text: account.name, ...props.titleProps },
          accountNumber: { text: getDetailNumber(account), numberOfLines: 0, ...props.accountNumber },
        }}
        balance={balance}
        endContent={{
          content: (
            <AccountCheckbox account={account} checked={selected} size={props.checkBoxSize} onPress={() => onPressAccounts(account.id)} />
          ),
        }}
      />
      {isCard && selected && isLastSelected && !hideAllTooltips && <AccountTooltip dmmAccountType={dmmAccountType} />}
    </>
  );
};
