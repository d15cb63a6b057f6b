import { useSelector } from 'react-redux';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';

export const useCustomerName = (): string => useSelector(({ appState }: ChatbotRootState) => appState.chatbot.customerName) || 'Cliente';
