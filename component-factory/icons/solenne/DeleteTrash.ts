import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/trash-fill.svg';

export const DeleteTrash = createIcon('DeleteTrash', 24, { fill });
