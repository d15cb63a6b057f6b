import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/chalkboard-teacher-fill.svg';

export const Mentor = createIcon('Mentor', 24, { fill });
