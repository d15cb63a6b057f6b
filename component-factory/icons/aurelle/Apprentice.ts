import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/student-fill.svg';

export const Apprentice = createIcon('Apprentice', 24, { fill });
