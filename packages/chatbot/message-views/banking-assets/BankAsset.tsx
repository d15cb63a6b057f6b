/*
 * Lists the bank assets in one card and keeps a single explanation drawer for all of them. A row
 * passes its title and description to explain, which fills the drawer and then opens it.
 */
import { useState } from 'react';
import type { BankingAsset } from '#messages/index.ts';
import { BalanceDetailDrawer } from '../balance/BalanceDetailDrawer.tsx';
import { MessageCard } from '../MessageCard.tsx';
import { BankAssetItem } from './BankAssetItem.tsx';

const NONE: readonly BankingAsset[] = [];
/**
 * What the drawer holds before the first press and after each close, so no row's text stays behind
 * in it.
 */
const NOTHING = { title: '', description: '' };

interface BankAssetProps {
  assets?: readonly BankingAsset[];
  /** The conversation answers it. */
  onAskForTransactions?: () => void;
}

/** All that the customer has with the bank, and owes it. */
export const BankAsset = ({ assets = NONE, onAskForTransactions }: BankAssetProps) => {
  const [isOpen, open] = useState(false);
  const [detail, setDetail] = useState(NOTHING);
  // A later call replaces the texts of the one before, as there is only one detail at a time.
  const explain = (title: string, description: string) => {
    setDetail({ title, description });
    open(true);
  };
  const close = () => {
    setDetail(NOTHING);
    open(false);
  };
  return (
    <>
      <MessageCard>
        {assets.map((asset, index) => (
          <BankAssetItem
            key={asset.id}
            asset={asset}
            isLast={index === assets.length - 1}
            onDetailPress={explain}
            onAskForTransactions={onAskForTransactions}
          />
        ))}
      </MessageCard>
      <BalanceDetailDrawer {...detail} visible={isOpen} maxHeight={550} onClose={close} />
    </>
  );
};
