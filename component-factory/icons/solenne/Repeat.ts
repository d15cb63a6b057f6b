import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/repeat-bold.svg';

export const Repeat = createIcon('Repeat', 24, { fill });
