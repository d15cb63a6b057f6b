import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/warning-circle-fill.svg';
import outline from '@phosphor-icons/core/assets/light/warning-circle-light.svg';

export const WarningCircle = createIcon('WarningCircle', 24, { fill, outline });
