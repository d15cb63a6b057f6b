import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/pencil-simple-fill.svg';
import outline from '@phosphor-icons/core/assets/light/pencil-simple-light.svg';

export const Edit = createIcon('Edit', 24, { fill, outline });
