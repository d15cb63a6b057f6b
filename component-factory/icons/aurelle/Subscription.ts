import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/calendar-check-fill.svg';
import outline from '@phosphor-icons/core/assets/light/calendar-check-light.svg';

export const Subscription = createIcon('Subscription', 24, { fill, outline });
