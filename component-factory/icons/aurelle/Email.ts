import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/envelope-simple-fill.svg';

export const Email = createIcon('Email', 24, { fill });
