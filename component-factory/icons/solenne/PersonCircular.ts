import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/user-circle-fill.svg';

export const PersonCircular = createIcon('PersonCircular', 24, { fill });
