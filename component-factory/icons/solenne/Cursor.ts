import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/cursor-click-light.svg';

export const Cursor = createIcon('Cursor', 24, { outline });
