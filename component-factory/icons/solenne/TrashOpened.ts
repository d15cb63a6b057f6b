import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/trash-simple-light.svg';

export const TrashOpened = createIcon('TrashOpened', 24, { outline });
