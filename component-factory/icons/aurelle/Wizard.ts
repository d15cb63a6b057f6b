import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/magic-wand-fill.svg';
import outline from '@phosphor-icons/core/assets/light/magic-wand-light.svg';

export const Wizard = createIcon('Wizard', 24, { fill, outline });
