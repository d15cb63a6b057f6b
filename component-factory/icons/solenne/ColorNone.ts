import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/drop-slash-fill.svg';

export const ColorNone = createIcon('ColorNone', 24, { fill });
