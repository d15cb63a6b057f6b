import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/arrows-left-right-light.svg';

export const Transition = createIcon('Transition', 24, { outline });
