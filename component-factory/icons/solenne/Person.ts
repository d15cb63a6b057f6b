import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/user-fill.svg';

export const Person = createIcon('Person', 24, { fill });
