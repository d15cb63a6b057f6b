import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/credit-card-light.svg';

export const Card = createIcon('Card', 24, { outline });
