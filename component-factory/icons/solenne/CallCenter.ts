import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/headset-light.svg';

export const CallCenter = createIcon('CallCenter', 24, { outline });
