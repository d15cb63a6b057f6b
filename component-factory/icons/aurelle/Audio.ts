import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/speaker-high-fill.svg';

export const Audio = createIcon('Audio', 24, { fill });
