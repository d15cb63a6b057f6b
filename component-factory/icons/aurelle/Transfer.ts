import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/arrows-left-right-light.svg';

export const Transfer = createIcon('Transfer', 24, { outline });
