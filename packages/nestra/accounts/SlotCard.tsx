import { AccountListItem } from '@component-factory/components';
import { NavDown } from '@component-factory/icons/aurelle';
import { createLook, type DrawerHandle, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { formatAccountNumber } from '@vantor/core/utilities';
import { memo, type RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import type { MoneySlot } from '#records/types.ts';
import { shownAmountOf } from './shownAmountOf.ts';
import { SlotPicture } from './SlotPicture.tsx';
import { useBalanceLook } from './useBalanceLook.ts';

export const ACCOUNT_SLIDER_ITEM_HEIGHT = 96;

export interface SlotCardProps {
  slot: MoneySlot;
  /** Hides its balance. */
  privacy: boolean;
  /** Opens when the card is pressed. */
  refAccountsDrawer?: RefObject<DrawerHandle | null>;
  /** There is no other to choose. */
  isAlone: boolean;
}

const useLook = createLook({ tvq: { isFull: true }, qx: { isFull: false } });

/** An account or a vault in the slider. */
export const SlotCard = memo(({ slot, privacy, refAccountsDrawer, isAlone }: SlotCardProps) => {
  const { t } = useTranslation();
  const { spacing, colorPalette } = useDesignSystemTheme();
  const { isFull } = useLook();
  const balance = useBalanceLook();
  return (
    <AccountListItem
      radius
      onPress={refAccountsDrawer && (() => refAccountsDrawer.current?.show())}
      backgroundColor={isFull ? colorPalette.color_01[70] : '#F5F8F9'}
      height={ACCOUNT_SLIDER_ITEM_HEIGHT}
      paddingHorizontal={spacing.s6}
      marginHorizontal={spacing.s6}
      marginBottom={spacing.s4}
      startContent={{ content: <SlotPicture slot={slot} /> }}
      middleContent={{
        title: { text: slot.name, appearance: 'body-100-01', alternativeStyleProperties: { color: 'black' } },
        accountNumber: slot.isAccount && isFull ? { text: formatAccountNumber(slot.accountNumber) } : undefined,
      }}
      balance={{ ...balance, privacy, amount: shownAmountOf(slot), currency: isFull ? slot.currency : t('nestra.currency') }}
      endContent={isFull && !isAlone ? { content: { size: 'xSmall', mode: 'full', icon: { source: NavDown.Outline } } } : undefined}
    />
  );
});
