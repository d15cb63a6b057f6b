import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/package-fill.svg';

export const Box = createIcon('Box', 24, { fill });
