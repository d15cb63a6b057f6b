import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/calendar-dots-light.svg';

export const Rooster = createIcon('Rooster', 24, { outline });
