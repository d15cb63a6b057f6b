import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/chat-centered-dots-light.svg';

export const Feedback = createIcon('Feedback', 24, { outline });
