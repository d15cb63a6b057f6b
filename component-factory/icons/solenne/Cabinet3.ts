import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/dresser-fill.svg';

export const Cabinet3 = createIcon('Cabinet3', 24, { fill });
