import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/shopping-cart-simple-fill.svg';
import outline from '@phosphor-icons/core/assets/light/shopping-cart-simple-light.svg';

export const ShoppingCart = createIcon('ShoppingCart', 24, { fill, outline });
