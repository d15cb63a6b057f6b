import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/regular/check.svg';

export const MobileAccept = createIcon('MobileAccept', 24, { fill });
