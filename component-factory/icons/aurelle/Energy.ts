import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/lightning-fill.svg';
import outline from '@phosphor-icons/core/assets/light/lightning-light.svg';

export const Energy = createIcon('Energy', 24, { fill, outline });
