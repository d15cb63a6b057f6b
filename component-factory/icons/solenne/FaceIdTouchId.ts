import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/user-focus-bold.svg';

export const FaceIdTouchId = createIcon('FaceIdTouchId', 24, { fill });
