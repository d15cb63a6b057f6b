import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/user-fill.svg';

export const User = createIcon('User', 24, { fill });
