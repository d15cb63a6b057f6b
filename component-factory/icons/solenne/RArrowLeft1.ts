import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/arrow-circle-left-light.svg';

export const RArrowLeft1 = createIcon('RArrowLeft1', 24, { outline });
