import { Box } from '@component-factory/base';
import { Link } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import type { ComponentOf, Movement } from '#messages/index.ts';
import { useNativeRedirect } from '#redirects/useNativeRedirect.ts';
import { usePressedControl } from '#redirects/usePressedControl.ts';
import { useRedirectOnceSaved } from '#redirects/useRedirectOnceSaved.ts';
import { useTTSContext } from '#speech/TTSContext.ts';
import { MessageCard, PRESSED_OPACITY } from '../MessageCard.tsx';
import { toStatementTransaction } from './toStatementTransaction.ts';
import { TransactionRow } from './TransactionRow.tsx';

export type AccountMovements = NonNullable<ComponentOf<'Transactions'>['seeTransactions']>;

/** The host's tab with an account's movements. */
const MOVEMENTS_TAB = 0;

export const TransactionsCard = ({ account: { accountId, currency = '', transactions } }: { account: AccountMovements }) => {
  const { t } = useTranslation();
  const { stopTTS } = useTTSContext();
  const { handleNativeRedirect } = useNativeRedirect();
  const { redirectOnceSaved, isOnItsWay } = useRedirectOnceSaved();
  const { pressed, press } = usePressedControl<Movement>();
  const sequence = String(accountId ?? '');
  const seeMore = t('chatbot.homePage.chatMessages.transactions.seeMore');
  return (
    <MessageCard>
      {transactions.map((movement, index) => (
        <TransactionRow
          // oxlint-disable-next-line react/no-array-index-key -- a movement may come without a key, and they never change
          key={index}
          movement={movement}
          isPressed={pressed === movement}
          divider={index < transactions.length - 1 && { inside: true }}
          onPress={(description) => {
            stopTTS();
            const payload = { sequence, statementTransaction: toStatementTransaction(movement) };
            if (handleNativeRedirect({ type: 'transactionDetail', label: `${description}${currency}`.trim(), payload })) press(movement);
          }}
        />
      ))}
      <Box sx={{ pt: 's6', pb: 's6' }} styles={{ justifyContent: 'center', opacity: isOnItsWay ? PRESSED_OPACITY : 1 }}>
        <Link
          size="small"
          middleContent={seeMore}
          onPress={() => {
            stopTTS();
            redirectOnceSaved({ label: seeMore, type: 'accountDetail', payload: { sequence, tab: MOVEMENTS_TAB } });
          }}
        />
      </Box>
    </MessageCard>
  );
};
