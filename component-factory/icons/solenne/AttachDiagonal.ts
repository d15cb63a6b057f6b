import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/paperclip-bold.svg';

export const AttachDiagonal = createIcon('AttachDiagonal', 24, { fill });
