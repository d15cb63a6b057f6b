import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/scissors-fill.svg';
import outline from '@phosphor-icons/core/assets/light/scissors-light.svg';

export const Hairdressers = createIcon('Hairdressers', 24, { fill, outline });
