import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/user-focus-light.svg';

export const FaceTouch = createIcon('FaceTouch', 24, { outline });
