import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/navigation-arrow-fill.svg';

export const Location = createIcon('Location', 24, { fill });
