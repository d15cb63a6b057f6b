import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/arrows-clockwise-light.svg';

export const Refresh = createIcon('Refresh', 24, { outline });
