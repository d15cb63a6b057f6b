import type { CoreRootState } from '@vantor/core/state';
import type { ChatbotState } from './ChatbotState.ts';

/** The part of the application's state that the assistant reads. */
export interface ChatbotRootState {
  appState: Pick<CoreRootState['appState'], 'user'> & { chatbot: ChatbotState };
}
