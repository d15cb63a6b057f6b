/*
 * Sends the customer's wish as a message for the history, keeps the redirect in a ref, and decides
 * what to do with it each time the newest message changes. If that message was sent and is still
 * the newest, the redirect goes the usual way; if sending failed, the host's screen is opened
 * directly. If another message has come after it, the redirect is dropped.
 */
import { getRedirectModule } from '@vantor/core/bridges';
import { describeFailure } from '@vantor/core/effects';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector, useStore } from 'react-redux';
import { ActionFlowTypeModelEnum } from '#enums/ActionFlowTypeModelEnum.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { selectChatDialogMessages, selectIsRedirecting } from '#state/selectors.ts';
import { useChatTurns } from '#state/useChatTurns.ts';
import { type RedirectRequest, useNativeRedirect } from './useNativeRedirect.ts';
import { usePressedControl } from './usePressedControl.ts';

const selectNewest = (state: ChatbotRootState) => selectChatDialogMessages(state).at(-1);

/** Says what the customer wants to see, and opens it once that is noted; not if the assistant has something to say to it. */
export const useRedirectOnceSaved = () => {
  const store = useStore<ChatbotRootState>();
  const { sendAction } = useChatTurns();
  const { handleNativeRedirect } = useNativeRedirect();
  const newest = useSelector(selectNewest);
  // A ref changes at once, so a second press in the same tick already sees it; state would show it
  // only after a render.
  const waiting = useRef<{ localId: string; redirect: RedirectRequest }>(undefined);
  const { pressed: isOnItsWay = false, press } = usePressedControl<boolean>();

  const goOn = useEffectEvent(() => {
    if (!waiting.current) return;
    const { localId, redirect } = waiting.current;
    const isNewest = newest?.localId === localId;
    // Still being sent: the redirect stays in the ref until the newest message changes again.
    if (isNewest && !newest.sent && !newest.errorSending) return;
    // Cleared before going on, so that a later message can't set off the same redirect again.
    waiting.current = undefined;
    if (isNewest && newest.errorSending) {
      press(false);
      // Without the service, which has just failed.
      getRedirectModule(redirect.type, redirect.payload).catch((error: unknown) => console.log(describeFailure(error)));
      return;
    }
    // Gives false, and so releases the control, if the assistant has spoken or another redirect is
    // under way.
    press(isNewest && handleNativeRedirect(redirect));
  });
  useEffect(() => goOn(), [newest]);

  const redirectOnceSaved = ({ label, ...redirect }: RedirectRequest & { label: string }): void => {
    if (waiting.current || selectIsRedirecting(store.getState())) return; // pressed twice
    waiting.current = { localId: sendAction({ type: ActionFlowTypeModelEnum.SaveToHistory, label }), redirect };
    press(true);
  };
  return { redirectOnceSaved, isOnItsWay };
};
