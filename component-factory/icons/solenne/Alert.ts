import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/warning-fill.svg';
import outline from '@phosphor-icons/core/assets/light/warning-light.svg';

export const Alert = createIcon('Alert', 24, { fill, outline });
