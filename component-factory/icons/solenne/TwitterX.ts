import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/x-logo-fill.svg';

export const TwitterX = createIcon('TwitterX', 24, { fill });
