import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/pill-fill.svg';

export const Medicine = createIcon('Medicine', 24, { fill });
