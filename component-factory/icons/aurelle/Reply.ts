import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/arrow-bend-up-left-bold.svg';
import outline from '@phosphor-icons/core/assets/light/arrow-bend-up-left-light.svg';

export const Reply = createIcon('Reply', 24, { fill, outline });
