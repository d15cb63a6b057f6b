import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/camera-fill.svg';
import outline from '@phosphor-icons/core/assets/light/camera-light.svg';

export const Camera = createIcon('Camera', 24, { fill, outline });
