import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/cigarette-light.svg';

export const Smoking = createIcon('Smoking', 24, { outline });
