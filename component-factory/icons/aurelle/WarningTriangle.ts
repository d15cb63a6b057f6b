import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/warning-light.svg';

export const WarningTriangle = createIcon('WarningTriangle', 24, { outline });
