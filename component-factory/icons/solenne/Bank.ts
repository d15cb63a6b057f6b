import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/bank-light.svg';

export const Bank = createIcon('Bank', 24, { outline });
