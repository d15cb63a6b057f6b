import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/eye-light.svg';

export const View = createIcon('View', 24, { outline });
