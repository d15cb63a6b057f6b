import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/check-bold.svg';

export const CheckMark = createIcon('CheckMark', 24, { fill });
