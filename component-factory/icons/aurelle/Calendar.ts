import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/calendar-blank-fill.svg';
import outline from '@phosphor-icons/core/assets/light/calendar-blank-light.svg';

export const Calendar = createIcon('Calendar', 24, { fill, outline });
