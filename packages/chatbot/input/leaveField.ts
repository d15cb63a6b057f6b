import type { ChatInputHandle } from '@vantor/core/widgets/chat';
import { Keyboard } from 'react-native';

/** Milliseconds from a message to the end of the keyboard. */
const DISMISSAL = 100;

/** After a message the keyboard makes room for the answer. */
export const leaveField = (_field: ChatInputHandle | null): void => void setTimeout(() => Keyboard.dismiss(), DISMISSAL);
