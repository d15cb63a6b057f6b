import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/image-broken-fill.svg';

export const BrokenWindow = createIcon('BrokenWindow', 24, { fill });
