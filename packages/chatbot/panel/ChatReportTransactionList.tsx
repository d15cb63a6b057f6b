import { useCurrencyFormatter } from '@component-factory/base';
import { AccountListItem, Typography } from '@component-factory/components';
import { pretifyDate } from '@vantor/core/utilities';
import { useSelector } from 'react-redux';
import { ChipAnimate } from '#components/ChipAnimate.tsx';
import { ChoiceList } from '#components/ChoiceList.tsx';
import { getCategoryIcon } from '#components/getCategoryIcon.tsx';
import { ActionTypeEnum } from '#enums/ActionTypeEnum.ts';
import { BotMessageStatus } from '#enums/BotMessageStatus.ts';
import { type BotButton, type ComponentOf, readAmount } from '#messages/index.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { useChatTurns } from '#state/useChatTurns.ts';
import { useIsOpenChoice } from '#state/useIsOpenChoice.ts';

type Movement = NonNullable<ComponentOf<'ReportTransaction'>['reportTransactions']>['transactions'][number];

interface ChatReportTransactionListProps {
  items: readonly Movement[];
  /** Chips under the list. */
  button: readonly BotButton[];
  messageId: string;
}

const HEIGHT = 301;
const keyOf = ({ description }: Movement, index: number) => `${description}${index}`;

/** The movements of which one is to be reported. */
export const ChatReportTransactionList = ({ items, button, messageId }: ChatReportTransactionListProps) => {
  const format = useCurrencyFormatter();
  const isOpen = useIsOpenChoice();
  const { sendMessage, sendAction } = useChatTurns();
  const isLoading = useSelector(({ appState }: ChatbotRootState) => appState.chatbot.botMessageStatus === BotMessageStatus.Loading);
  if (isLoading) return null;

  const report = ({ description = '', amount, transactionDate, selectedTransactionId }: Movement) => {
    if (!isOpen(messageId)) return;
    const label = `${description} (${format(readAmount(amount))}EUR), ${pretifyDate(transactionDate)}`;
    sendAction({ type: 'ReportTransactionSelected', label, reportTransactionSelected: { label, selectedTransactionId } });
  };
  const goOn = ({ payload, text: label }: BotButton) => {
    if (isOpen(messageId)) sendMessage({ type: ActionTypeEnum.Linked, payload, label });
  };
  return (
    <ChoiceList
      items={items}
      keyOf={keyOf}
      maxHeight={HEIGHT}
      renderItem={(movement) => (
        <AccountListItem
          backgroundColor="white"
          divider
          onPress={() => report(movement)}
          startContent={{ content: { mode: 'full', icon: getCategoryIcon(movement.category) } }}
          middleContent={{
            title: { text: movement.description },
            text: { text: pretifyDate(movement.transactionDate), appearance: 'body-75-02', colorsLevel: 'neutralPrimary', sx: { mt: 2 } },
          }}
          endContent={{
            content: <Typography appearance="body-100-03">{format(readAmount(movement.amount))}</Typography>,
            containerProps: { marginLeft: 8 },
          }}
        />
      )}
    >
      {button.map((chip, position) => (
        <ChipAnimate key={chip.id ?? position} animated appearance="primary" label={chip.text} onPress={() => goOn(chip)} />
      ))}
    </ChoiceList>
  );
};
