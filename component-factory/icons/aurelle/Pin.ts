import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/push-pin-light.svg';

export const Pin = createIcon('Pin', 24, { outline });
