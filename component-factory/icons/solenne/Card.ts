import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/credit-card-fill.svg';

export const Card = createIcon('Card', 24, { fill });
