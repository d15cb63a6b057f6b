import { useDispatch } from 'react-redux';
import { v4 as uuid } from 'uuid';
import { CBService } from '#service/CBService.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { useExitLabel } from '#state/useExitLabel.ts';

/** Ends the operation that the conversation is in, with the service's last words. */
export const useExitChatHandler = (onDone: () => void) => {
  const dispatch = useDispatch();
  const exitLabel = useExitLabel();
  return async (): Promise<void> => {
    const label = exitLabel();
    if (!label) return onDone();
    const localId = uuid();
    CBService.noteInHistory(label);
    dispatch(ChatbotActions.pushNewUserMessage({ localId, label }));
    dispatch(ChatbotActions.leaveOperation({ localId }));
    const ending = CBService.processAction({ action: { type: 'CloseConversationalContext', label } });
    ending.catch(() => dispatch(ChatbotActions.sendActionFailure({ localId })));
    const { messages } = await ending;
    dispatch(ChatbotActions.clearConversationalContext());
    dispatch(ChatbotActions.clearOperationID());
    dispatch(ChatbotActions.pushNewBotMessage({ components: messages.map(({ component }) => component) }));
    onDone();
  };
};
