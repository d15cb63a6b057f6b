import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/paperclip-light.svg';

export const Attach1 = createIcon('Attach1', 24, { outline });
