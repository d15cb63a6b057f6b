import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/gear-fill.svg';
import outline from '@phosphor-icons/core/assets/light/gear-light.svg';

export const Settings = createIcon('Settings', 24, { fill, outline });
