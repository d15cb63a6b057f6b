import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/keyboard-light.svg';

export const Keyboard = createIcon('Keyboard', 24, { outline });
