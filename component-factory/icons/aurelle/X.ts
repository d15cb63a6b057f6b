import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/x-logo-fill.svg';
import outline from '@phosphor-icons/core/assets/light/x-logo-light.svg';

export const X = createIcon('X', 24, { fill, outline });
