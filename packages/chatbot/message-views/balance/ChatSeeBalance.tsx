/*
 * Shows the customer's accounts in a card and, while it is pressable, two drawers that explain the
 * accounting and the authorized balance. Each drawer has its own open flag here: a handler built
 * by explain sets it to true, and the drawer's onClose sets it back to false. With pressable off
 * neither drawer is rendered.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { AccountBalance } from '#messages/index.ts';
import { useTTSContext } from '#speech/TTSContext.ts';
import { BalanceDetailDrawer } from './BalanceDetailDrawer.tsx';
import { SeeBalanceAccountList } from './SeeBalanceAccountList.tsx';

interface ChatSeeBalanceProps {
  item: { accounts: readonly AccountBalance[] };
  /** Without it the card only tells what was there. */
  pressable?: boolean;
}

/** The customer's accounts with their balances. */
export const ChatSeeBalance = ({ item: { accounts }, pressable = true }: ChatSeeBalanceProps) => {
  const { t } = useTranslation();
  const { stopTTS } = useTTSContext();
  const [isAccountingOpen, openAccounting] = useState(false);
  const [isAuthorizedOpen, openAuthorized] = useState(false);
  // Stands after the hooks, so that they run in the same order on each render, with or without
  // accounts.
  if (accounts.length === 0) return null;

  // Makes the press handler for one drawer out of its setter. Speech is stopped first, so that it
  // doesn't go on over the drawer's text.
  const explain = (open: (isOpen: boolean) => void) => () => {
    stopTTS();
    open(true);
  };
  return (
    <>
      <SeeBalanceAccountList
        accounts={accounts}
        pressable={pressable}
        onToggleAccountingDrawer={explain(openAccounting)}
        onToggleAuthorizedDrawer={explain(openAuthorized)}
      />
      {pressable && (
        <>
          <BalanceDetailDrawer
            visible={isAccountingOpen}
            maxHeight={450}
            title={t('chatbot.viewBalance.Account.accountingBalance')}
            description={t('chatbot.viewBalance.Account.accountingBalanceDetail')}
            onClose={() => openAccounting(false)}
          />
          <BalanceDetailDrawer
            visible={isAuthorizedOpen}
            maxHeight={550}
            title={t('chatbot.viewBalance.Account.authorizedBalance')}
            description={t('chatbot.viewBalance.Account.authorizedBalanceDetail')}
            onClose={() => openAuthorized(false)}
          />
        </>
      )}
    </>
  );
};
