import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/pencil-simple-light.svg';

export const Edit = createIcon('Edit', 24, { outline });
