import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/call-bell-light.svg';

export const Reception = createIcon('Reception', 24, { outline });
