import { Box } from '@component-factory/base';
import { Button, Typography } from '@component-factory/components';
import { ChatbotActions } from '@vantor/chatbot';
import { NativeRedirectOperation, useNativeRedirect } from '@vantor/chatbot/redirects';
import type { ChatbotRootState } from '@vantor/chatbot/state';
import { ChatMoneyTransferFactory, SetupMoneyTransfer, TransfersProvider } from '@vantor/chatbot/transfers';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectAltMessage, selectChatDialogMessages } from '@vantor/chatbot/state/selectors.ts';

const SENTENCES = ['Transferir 20 euros para a Ana', 'Transferir 20 euros para o Rui', 'Transferir', '20', 'Ana', 'Rui'];

const Panel = () => {
  const message = useSelector(selectAltMessage);
  const { handleMoneyTransferRedirect } = useNativeRedirect();
  if (!message) return null;
  const { component, messageId } = message;
  switch (component.uiComponentType) {
    case 'SetupMoneyTransfer':
      return component.setupMoneyTransfer && <SetupMoneyTransfer data={component.setupMoneyTransfer} messageId={messageId} />;
    case 'BeneficiariesMoneyTransfer':
      return (
        component.beneficiariesMoneyTransfer && (
          <ChatMoneyTransferFactory data={component.beneficiariesMoneyTransfer} messageId={messageId} />
        )
      );
    case 'MoneyTransfer':
      return (
        component.moneyToTransfer && <ChatMoneyTransferFactory version="legacy" data={component.moneyToTransfer} messageId={messageId} />
      );
    case 'NativeRedirect':
      return component.nativeRedirect && <NativeRedirectOperation data={component.nativeRedirect} messageId={messageId} />;
    case 'ButtonStructure':
      return component.buttonsStructureCustom?.buttonsStructures.map((button) => (
        <Button key={button.text} appearance="outline" onPress={() => handleMoneyTransferRedirect(button)}>
          {button.text}
        </Button>
      ));
    default:
      return null;
  }
};

/** A transfer in both ways of the assistant, without the chat around it. */
export const Page = () => {
  const dispatch = useDispatch();
  const messages = useSelector(selectChatDialogMessages);
  const status = useSelector(({ appState }: ChatbotRootState) => appState.chatbot.botMessageStatus);
  const start = useEffectEvent(() => {
    if (messages.length === 0) dispatch(ChatbotActions.startConversationRequest());
  });
  useEffect(() => start(), []);
  const say = (payload: string) =>
    dispatch(ChatbotActions.sendMessageRequest({ localId: crypto.randomUUID(), action: { type: 'Text', payload } }));
  return (
    <Box styles={{ flexDirection: 'column', gap: 8 }}>
      <Box styles={{ flexWrap: 'wrap', gap: 8 }}>
        {SENTENCES.map((sentence) => (
          <Button key={sentence} size="small" appearance="outline" onPress={() => say(sentence)}>
            {sentence}
          </Button>
        ))}
      </Box>
      {messages.slice(-6).map(({ messageId, component, isUserMessage }) => (
        <Typography key={messageId} textAlign={isUserMessage ? 'right' : 'left'}>
          {'text' in component ? component.text?.text : component.uiComponentType}
        </Typography>
      ))}
      <Typography appearance="microcopy-100-02">{`Status ${status}`}</Typography>
      <TransfersProvider>
        <Panel />
      </TransfersProvider>
    </Box>
  );
};
