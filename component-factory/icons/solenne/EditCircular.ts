import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/pencil-circle-fill.svg';

export const EditCircular = createIcon('EditCircular', 24, { fill });
