import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/chat-circle-dots-light.svg';

export const Chat = createIcon('Chat', 24, { outline });
