import { Box } from '@component-factory/base';
import { Chip } from '@component-factory/components';
import { useThrottleCallback } from '@vantor/core/screen-kit/hooks';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { ActionFlowTypeModelEnum } from '#enums/ActionFlowTypeModelEnum.ts';
import { ActionTypeEnum } from '#enums/ActionTypeEnum.ts';
import { ButtonTypeEnum } from '#enums/ButtonTypeEnum.ts';
import type { BotButton } from '#messages/index.ts';
import { useTTSContext } from '#speech/TTSContext.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { useChatTurns } from '#state/useChatTurns.ts';
import type { AccountMovements } from './TransactionsCard.tsx';

/** What the assistant offers next: to report a movement, or to see another account. */
export const TransactionChips = ({ messageId, account }: { messageId: string; account: AccountMovements }) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { stopTTS } = useTTSContext();
  const { sendAction } = useChatTurns();
  const otherAccount: BotButton = {
    text: t('chatbot.homePage.chatMessages.seeOtherAccounts'),
    type: ButtonTypeEnum.Operation,
    action: ActionTypeEnum.GetAccounts,
  };
  const buttons = account.buttons.length === 0 && account.hasMoreAccounts ? [otherAccount] : account.buttons;

  const { callback: press } = useThrottleCallback(({ type, action, operationId }: BotButton) => {
    if (type === ButtonTypeEnum.Operation && action === ActionTypeEnum.GetAccounts) {
      stopTTS();
      sendAction({ type: ActionFlowTypeModelEnum.GetAccounts, label: otherAccount.text });
      dispatch(ChatbotActions.hideChips({ messageId }));
    }
    if (type === ButtonTypeEnum.Action && action === ActionTypeEnum.ReportTransaction) {
      dispatch(ChatbotActions.setOperationID({ operationId }));
      sendAction({ type: ActionFlowTypeModelEnum.ReportTransaction, label: t('chatbot.homePage.chatMessages.reportTransaction') });
      dispatch(ChatbotActions.hideChips({ messageId }));
    }
  });
  if (buttons.length === 0) return null;
  return (
    <Box sx={{ mb: 's4' }} styles={{ flexWrap: 'wrap', justifyContent: 'center', gap: 8 }}>
      {buttons.map((button, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- a button may come without an id, and they never change
        <Chip key={index} appearance="primary" label={button.text ?? ''} onPress={() => press(button)} />
      ))}
    </Box>
  );
};
