import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/paper-plane-tilt-light.svg';

export const PaperPlane = createIcon('PaperPlane', 24, { outline });
