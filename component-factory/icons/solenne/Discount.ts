import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/seal-percent-light.svg';

export const Discount = createIcon('Discount', 24, { outline });
