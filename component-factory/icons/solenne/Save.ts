import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/floppy-disk-fill.svg';

export const Save = createIcon('Save', 24, { fill });
