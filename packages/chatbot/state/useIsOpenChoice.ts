import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { ChatbotRootState } from './ChatbotRootState.ts';
import { selectAltMessage } from './selectors.ts';

/** Tells whether a choice can still be made: the turn that the customer makes it with closes it, unless that fails. */
export const useIsOpenChoice = () => {
  const store = useStore<ChatbotRootState>();
  return useCallback((messageId: string): boolean => selectAltMessage(store.getState())?.messageId === messageId, [store]);
};
