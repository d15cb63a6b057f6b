import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/arrows-clockwise-light.svg';

export const RefreshArrows = createIcon('RefreshArrows', 24, { outline });
