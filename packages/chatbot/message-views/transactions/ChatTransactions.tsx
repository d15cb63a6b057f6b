import { MessageAnimate } from '#bubbles/MessageAnimate.tsx';
import type { MessageViewProps } from '../views.ts';
import { ChatBubble } from '#bubbles/ChatBubble.tsx';
import { formatAccountNumber } from '@vantor/core/utilities';
import { useTranslation } from 'react-i18next';
import { useHidesChips } from '#state/useHidesChips.ts';
import { TransactionChips } from './TransactionChips.tsx';
import { TransactionsCard } from './TransactionsCard.tsx';

/** The movements of an account, and what the assistant can do about them. */
export const ChatTransactions = ({ message, delay, isSequential }: MessageViewProps<'Transactions'>) => {
  const { t } = useTranslation();
  const hideChips = useHidesChips(message);
  const { messageId, component } = message;
  const { text, seeTransactions } = component;
  if (!seeTransactions?.transactions.length)
    return (
      <ChatBubble
        variant="bot"
        isSequential={isSequential}
        text={t('chatbot.homePage.chatMessages.transactions.noMovimentsFound')}
        renderDelay={delay}
      />
    );
  return (
    <MessageAnimate animated={delay > 0} renderDelay={delay}>
      {text && (
        <ChatBubble
          variant="bot"
          isSequential={isSequential}
          text={`${text.text ?? ''} ${formatAccountNumber(seeTransactions.accountNumber) ?? ''}`}
        />
      )}
      <TransactionsCard account={seeTransactions} />
      {!hideChips && <TransactionChips messageId={messageId} account={seeTransactions} />}
    </MessageAnimate>
  );
};
