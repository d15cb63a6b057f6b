import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/percent-bold.svg';

export const Percent = createIcon('Percent', 24, { fill });
