import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/cigarette-light.svg';

export const SmokingPack = createIcon('SmokingPack', 24, { outline });
