import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/check-circle-light.svg';

export const RTick = createIcon('RTick', 24, { outline });
