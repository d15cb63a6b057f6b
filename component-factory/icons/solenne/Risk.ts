import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/warning-octagon-light.svg';

export const Risk = createIcon('Risk', 24, { outline });
