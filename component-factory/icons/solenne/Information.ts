import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/info-light.svg';

export const Information = createIcon('Information', 24, { outline });
