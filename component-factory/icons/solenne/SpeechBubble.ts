import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/chat-circle-fill.svg';

export const SpeechBubble = createIcon('SpeechBubble', 24, { fill });
