import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/bell-ringing-light.svg';

export const AlertOn = createIcon('AlertOn', 24, { outline });
