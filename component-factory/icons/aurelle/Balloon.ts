import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/chat-circle-light.svg';

export const Balloon = createIcon('Balloon', 24, { outline });
