import { createSelect } from '@vantor/core/effects';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';

export const select = createSelect<ChatbotRootState>();
