import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/watch-fill.svg';

export const WatchSuspensionPoints = createIcon('WatchSuspensionPoints', 24, { fill });
