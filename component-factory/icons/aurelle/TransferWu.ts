import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/money-wavy-fill.svg';
import outline from '@phosphor-icons/core/assets/light/money-wavy-light.svg';

export const TransferWu = createIcon('TransferWu', 24, { fill, outline });
