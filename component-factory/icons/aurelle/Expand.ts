import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/arrows-out-simple-bold.svg';
import outline from '@phosphor-icons/core/assets/light/arrows-out-simple-light.svg';

export const Expand = createIcon('Expand', 24, { fill, outline });
