import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/cardholder-light.svg';

export const Account = createIcon('Account', 24, { outline });
