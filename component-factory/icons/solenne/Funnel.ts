import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/funnel-fill.svg';

export const Funnel = createIcon('Funnel', 24, { fill });
