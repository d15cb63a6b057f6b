import { createSelector } from '@reduxjs/toolkit';
import { createLook } from '@vantor/core/screen-kit/brand';
import { useSelector } from 'react-redux';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { selectChatDialogMessages } from '#state/selectors.ts';
import { flattenMessages } from './flattenMessages.ts';

const selectItems = createSelector([selectChatDialogMessages, (_state, isFullMonth: boolean) => isFullMonth], flattenMessages);

const useIsFullMonth = createLook({ tvq: false, qx: true });

/** What the chat shows; the same list for all who ask. */
export const useFlattenedMessages = () => {
  const isFullMonth = useIsFullMonth();
  return useSelector((state: ChatbotRootState) => selectItems(state, isFullMonth));
};
