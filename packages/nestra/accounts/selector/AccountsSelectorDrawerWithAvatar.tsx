import { MultiAvatar } from '@component-factory/components';
import { Nestra } from '@component-factory/icons/aurelle';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { AccountImageHelper } from '@vantor/core/screen-kit/images';
import { useTranslation } from 'react-i18next';
import { AccountsDrawerList, type AccountsDrawerProps } from '#accounts/AccountsDrawerList.tsx';
import { useBalanceLook } from '#accounts/useBalanceLook.ts';

const useLook = createLook({ tvq: { hasOwnCurrency: true }, qx: { hasOwnCurrency: false } });
const signOf = (currency: string) => (currency === 'EUR' ? '€' : currency);

/** The accounts with what their vaults hold, one of which can be chosen. */
export const AccountsSelectorDrawerWithAvatar = ({ privacy, title = '', ...props }: AccountsDrawerProps) => {
  const { t } = useTranslation();
  const { colorPalette } = useDesignSystemTheme();
  const { hasOwnCurrency } = useLook();
  const balance = useBalanceLook();
  const emblem = {
    type: 'svg',
    image: Nestra.Outline,
    color: colorPalette.color_02[100],
    backgroundColor: colorPalette.color_01[50],
  } as const;
  return (
    <AccountsDrawerList
      {...props}
      title={title}
      rowOf={(account) => ({
        startContent: {
          content: <MultiAvatar mode="two" items={[{ type: 'image', image: AccountImageHelper.getImage(account) }, emblem]} />,
        },
        middleContent: { info: { text: title.toUpperCase() }, title: { text: account.name } },
        balance: {
          ...balance,
          privacy,
          amount: account.nestraBalance ?? Number.NaN,
          currency: hasOwnCurrency ? signOf(account.currency) : t('nestra.currency'),
        },
      })}
    />
  );
};
