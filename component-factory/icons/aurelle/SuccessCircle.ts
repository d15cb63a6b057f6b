import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/check-circle-fill.svg';
import outline from '@phosphor-icons/core/assets/light/check-circle-light.svg';

export const SuccessCircle = createIcon('SuccessCircle', 24, { fill, outline });
