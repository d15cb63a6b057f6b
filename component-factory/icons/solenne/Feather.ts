import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/feather-fill.svg';

export const Feather = createIcon('Feather', 24, { fill });
