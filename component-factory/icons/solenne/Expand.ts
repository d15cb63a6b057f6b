import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/arrows-out-simple-light.svg';

export const Expand = createIcon('Expand', 24, { outline });
