import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/lightning-light.svg';

export const Lightning = createIcon('Lightning', 24, { outline });
