import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/storefront-light.svg';

export const ShopHouse = createIcon('ShopHouse', 24, { outline });
