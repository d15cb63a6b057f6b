import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/plugs-connected-fill.svg';

export const Connect = createIcon('Connect', 24, { fill });
