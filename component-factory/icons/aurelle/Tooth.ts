import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/tooth-fill.svg';
import outline from '@phosphor-icons/core/assets/light/tooth-light.svg';

export const Tooth = createIcon('Tooth', 24, { fill, outline });
