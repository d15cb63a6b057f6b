import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/calendar-blank-light.svg';

export const Calendar = createIcon('Calendar', 24, { outline });
