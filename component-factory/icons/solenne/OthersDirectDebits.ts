import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/calendar-check-light.svg';

export const OthersDirectDebits = createIcon('OthersDirectDebits', 24, { outline });
