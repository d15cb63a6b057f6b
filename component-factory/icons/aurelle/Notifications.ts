import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/bell-fill.svg';
import outline from '@phosphor-icons/core/assets/light/bell-light.svg';

export const Notifications = createIcon('Notifications', 24, { fill, outline });
