import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/prohibit-light.svg';

export const RDisabled = createIcon('RDisabled', 24, { outline });
