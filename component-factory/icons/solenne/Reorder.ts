import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/equals-bold.svg';

export const Reorder = createIcon('Reorder', 24, { fill });
