import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/users-three-fill.svg';

export const UserGroup = createIcon('UserGroup', 24, { fill });
