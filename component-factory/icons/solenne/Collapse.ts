import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/arrows-in-simple-light.svg';

export const Collapse = createIcon('Collapse', 24, { outline });
