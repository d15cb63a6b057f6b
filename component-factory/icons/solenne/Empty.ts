import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/tray-light.svg';

export const Empty = createIcon('Empty', 24, { outline });
