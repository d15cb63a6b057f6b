import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/copy-fill.svg';

export const Duplicate = createIcon('Duplicate', 24, { fill });
