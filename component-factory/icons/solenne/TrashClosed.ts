import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/trash-light.svg';

export const TrashClosed = createIcon('TrashClosed', 24, { outline });
