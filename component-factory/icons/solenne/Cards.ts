import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/cards-fill.svg';

export const Cards = createIcon('Cards', 24, { fill });
