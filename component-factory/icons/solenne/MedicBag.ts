import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/first-aid-kit-fill.svg';

export const MedicBag = createIcon('MedicBag', 24, { fill });
