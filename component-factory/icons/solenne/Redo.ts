import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/arrow-clockwise-light.svg';

export const Redo = createIcon('Redo', 24, { outline });
