import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/arrows-down-up-light.svg';

export const TransferSepa = createIcon('TransferSepa', 24, { outline });
