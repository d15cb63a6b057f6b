import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/funnel-simple-bold.svg';

export const Filter = createIcon('Filter', 24, { fill });
