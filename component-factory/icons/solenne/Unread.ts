import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/envelope-simple-fill.svg';

export const Unread = createIcon('Unread', 24, { fill });
