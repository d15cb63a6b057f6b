import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/mask-happy-light.svg';

export const Theater = createIcon('Theater', 24, { outline });
