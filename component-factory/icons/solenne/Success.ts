import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/check-circle-light.svg';

export const Success = createIcon('Success', 24, { outline });
