import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/arrow-clockwise-bold.svg';
import outline from '@phosphor-icons/core/assets/light/arrow-clockwise-light.svg';

export const Retry = createIcon('Retry', 24, { fill, outline });
