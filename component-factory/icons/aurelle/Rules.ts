import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/sliders-horizontal-fill.svg';
import outline from '@phosphor-icons/core/assets/light/sliders-horizontal-light.svg';

export const Rules = createIcon('Rules', 24, { fill, outline });
