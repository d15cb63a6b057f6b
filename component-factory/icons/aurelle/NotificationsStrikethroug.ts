import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/bell-slash-fill.svg';

export const NotificationsStrikethroug = createIcon('NotificationsStrikethroug', 24, { fill });
