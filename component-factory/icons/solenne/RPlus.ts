import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/plus-circle-light.svg';

export const RPlus = createIcon('RPlus', 24, { outline });
