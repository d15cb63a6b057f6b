import type { DrawerHandle, PagedCarouselHandle } from '@vantor/core/screen-kit';
import { createLook } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { AccountsSlider } from '#accounts/AccountsSlider.tsx';
import { useAfterClosing } from '#components/useAfterClosing.ts';
import type { MoneySlot } from '#records/types.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { AccountsDrawerWithSections } from './AccountsDrawerWithSections.tsx';
import { isSameSlot } from './slots.ts';
import type { AccountSection } from './useAccountSections.ts';

interface AccountsSelectorProps {
  /** In the slider's order. */
  moneySlots: readonly MoneySlot[];
  accountSections: readonly AccountSection[];
  isLoading: boolean;
  /** Told the place of what the customer chooses, by a swipe or in the drawer. */
  onIndexChanged: (index: number) => void;
}

interface CoreProps extends AccountsSelectorProps {
  title: string;
  /** The slider moves to a choice of the drawer's only once that has closed. */
  isPatient?: boolean;
}

const useHasTitle = createLook({ tvq: true, qx: false });

const AccountsSelectorCore = ({ moneySlots, accountSections, isLoading, onIndexChanged, title, isPatient }: CoreProps) => {
  const privacy = useSelector(({ appState }: NestraRootState) => appState.user.privacyMode);
  const hasTitle = useHasTitle();
  const drawer = useRef<DrawerHandle>(null);
  const slider = useRef<PagedCarouselHandle>(null);
  const { choose: showLater, onCloseEnd } = useAfterClosing();

  const choose = (slot: MoneySlot) => {
    const index = moneySlots.findIndex((other) => isSameSlot(other, slot));
    const show = () => slider.current?.goTo({ index });
    onIndexChanged(index);
    if (isPatient) showLater(show);
    else show();
  };
  return (
    <>
      <AccountsSlider
        // Other slots begin with the first one.
        key={moneySlots.length}
        ref={slider}
        moneySlots={moneySlots}
        privacy={privacy}
        refAccountsDrawer={drawer}
        onIndexChanged={onIndexChanged}
        title={hasTitle ? title : undefined}
        isLoading={isLoading}
      />
      <AccountsDrawerWithSections
        refAccountsDrawer={drawer}
        accountSections={accountSections}
        privacy={privacy}
        onPress={choose}
        onCloseEnd={onCloseEnd}
      />
    </>
  );
};

/** Where added money comes from. */
export const AddMoneyAccountsSelector = (props: AccountsSelectorProps) => (
  <AccountsSelectorCore {...props} title={useTranslation().t('shared.from')} />
);

/** Where withdrawn money goes. */
export const AccountsSelector = (props: AccountsSelectorProps) => (
  <AccountsSelectorCore {...props} title={useTranslation().t('shared.to')} isPatient />
);
