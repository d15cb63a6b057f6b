import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/envelope-simple-light.svg';

export const ActionUnread = createIcon('ActionUnread', 24, { outline });
