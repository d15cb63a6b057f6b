import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/x-light.svg';

export const Close = createIcon('Close', 24, { outline });
