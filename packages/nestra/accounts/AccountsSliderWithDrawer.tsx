import type { DrawerHandle, PagedCarouselHandle } from '@vantor/core/screen-kit';
import { type RefObject, useRef } from 'react';
import type { NestraAccount } from '#records/types.ts';
import { AccountsDrawer } from './AccountsDrawer.tsx';
import { AccountsSlider } from './AccountsSlider.tsx';

interface AccountsSliderWithDrawerProps {
  refAccountsDrawer: RefObject<DrawerHandle | null>;
  accounts: readonly NestraAccount[];
  privacy: boolean;
  handleChangeAccount: (index: number) => void;
  isLoading?: boolean;
  /** Of the drawer. */
  title?: string;
}

/** An account is chosen by a swipe, or in the drawer that a press opens. */
export const AccountsSliderWithDrawer = ({ handleChangeAccount, isLoading, title, ...props }: AccountsSliderWithDrawerProps) => {
  const slider = useRef<PagedCarouselHandle>(null);
  return (
    <>
      <AccountsSlider {...props} ref={slider} moneySlots={props.accounts} isLoading={isLoading} onIndexChanged={handleChangeAccount} />
      <AccountsDrawer {...props} title={title} handleChangeAccount={(index) => slider.current?.goTo({ index })} />
    </>
  );
};
