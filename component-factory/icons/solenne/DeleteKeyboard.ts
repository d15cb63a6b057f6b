import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/backspace-fill.svg';

export const DeleteKeyboard = createIcon('DeleteKeyboard', 24, { fill });
