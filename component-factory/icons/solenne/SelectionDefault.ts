import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/regular/circle.svg';

export const SelectionDefault = createIcon('SelectionDefault', 24, { fill });
