import type { ColorToken, ElementSizeKey } from '@component-factory/base';
import {
  AccountAvatar,
  type AccountBalance,
  AccountListItem,
  type AccountListItemProps,
  ComposedElement,
} from '@component-factory/components';
import { useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { getDetailNumber } from '#accounts/getDetailNumber.ts';
import { AccountCheckbox } from '#accounts/item/AccountCheckbox.tsx';
import { useBalance } from '#accounts/item/useBalance.ts';
import { IconsKeys } from '#components/icons/IconsKeys.ts';
import { useGetMappingIcons } from '#components/icons/useGetMappingIcons.ts';
import { DmmAccountType } from '#enums/DmmAccountType.ts';
import { selectAccountDataById } from '#state/accounts/selectors.ts';
import type { AccountData } from '#state/accounts/types.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

interface AccountItemProps {
  account: AccountData;
  isSelected: boolean;
  onToggle: (accountId: string) => void;
}

interface BrandProps {
  checkBoxSize?: ElementSizeKey;
  textBlockProps: AccountBalance['textBlockProps'];
  accountBorderColor: ColorToken;
  containerProps?: Pick<AccountListItemProps, 'padding' | 'backgroundColor'>;
}

interface PictureProps {
  image?: string;
  border: '1px solid' | '3px solid';
  borderColor: ColorToken;
}

const Picture = ({ image, border, borderColor }: PictureProps) => {
  const { color_01 } = useDesignSystemTheme().colorPalette;
  const icons = useGetMappingIcons();
  if (!image) return <AccountAvatar size="xxLarge" backgroundColor={color_01[80]} source={icons[IconsKeys.GovernO]} />;
  return (
    <ComposedElement
      size="xxLarge"
      containerShape="round"
      mode="full"
      sx={{ border, borderColor }}
      icon={{ source: image, resizeMode: 'cover' }}
    />
  );
};

const AccountItemCore = ({
  account,
  isSelected,
  onToggle,
  checkBoxSize,
  textBlockProps,
  accountBorderColor,
  containerProps,
}: AccountItemProps & BrandProps) => {
  const { t } = useTranslation();
  const own = useSelector((state: DmmRootState) => selectAccountDataById(state, { accountId: account.id }));
  const balance = useBalance(account, textBlockProps);
  const name = own && own.dmmAccountType !== DmmAccountType.DDA ? t('DMM.filter.card') : account.name;
  const toggle = () => onToggle(account.id);
  return (
    <AccountListItem
      {...containerProps}
      startContent={{
        content: (
          <Picture image={account.image} border={own ? '1px solid' : '3px solid'} borderColor={own ? 'color_01.70' : accountBorderColor} />
        ),
      }}
      marginBottom={0}
      middleContent={{ title: { text: name }, accountNumber: { text: getDetailNumber(account) || account.number, numberOfLines: 0 } }}
      balance={balance}
      endContent={{
        content: (
          <AccountCheckbox
            account={{ name, detailNumber: account.detailNumber }}
            checked={isSelected}
            size={checkBoxSize}
            onPress={toggle}
          />
        ),
      }}
    />
  );
};

const AccountItemTvq = (props: AccountItemProps) => (
  <AccountItemCore {...props} checkBoxSize="xSmall" textBlockProps={{ size: 'xxSmall' }} accountBorderColor="color_01.80" />
);
const AccountItemQx = (props: AccountItemProps) => {
  const { elementSize, colorPalette } = useDesignSystemTheme();
  return (
    <AccountItemCore
      {...props}
      textBlockProps={{ variant: 'light', size: 'xSmall', fontWeight: 'extraStrong' }}
      accountBorderColor="color_01.70"
      containerProps={{ padding: elementSize.xxxSmall.container, backgroundColor: colorPalette.color_01[50] }}
    />
  );
};

/** An account to search in. */
export const AccountItem = withMultiApp({ tvq: AccountItemTvq, qx: AccountItemQx });
