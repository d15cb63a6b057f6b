import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/folder-fill.svg';

export const Folder = createIcon('Folder', 24, { fill });
