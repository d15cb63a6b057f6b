import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/corners-out-light.svg';

export const Viewer = createIcon('Viewer', 24, { outline });
