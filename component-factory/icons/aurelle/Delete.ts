import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/trash-fill.svg';
import outline from '@phosphor-icons/core/assets/light/trash-light.svg';

export const Delete = createIcon('Delete', 24, { fill, outline });
