import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/eye-fill.svg';

export const EyeView = createIcon('EyeView', 24, { fill });
