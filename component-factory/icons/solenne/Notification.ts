import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/notification-fill.svg';

export const Notification = createIcon('Notification', 24, { fill });
