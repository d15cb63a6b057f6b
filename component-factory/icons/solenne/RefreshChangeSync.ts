import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/arrows-clockwise-bold.svg';

export const RefreshChangeSync = createIcon('RefreshChangeSync', 24, { fill });
