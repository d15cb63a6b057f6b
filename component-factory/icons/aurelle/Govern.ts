import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/bank-fill.svg';
import outline from '@phosphor-icons/core/assets/light/bank-light.svg';

export const Govern = createIcon('Govern', 24, { fill, outline });
