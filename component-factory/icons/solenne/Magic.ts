import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/magic-wand-light.svg';

export const Magic = createIcon('Magic', 24, { outline });
