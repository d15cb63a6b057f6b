import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/list-dashes-bold.svg';
import outline from '@phosphor-icons/core/assets/light/list-dashes-light.svg';

export const TimelineList = createIcon('TimelineList', 24, { fill, outline });
